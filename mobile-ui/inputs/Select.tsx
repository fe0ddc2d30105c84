import { Color } from 'mobile-ui/colors/Color';
import { useKeyboardFocus } from 'mobile-ui/corvel/useKeyboardFocus';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import type { IModalPortalHandle } from 'mobile-ui/portal/ModalPortal';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, type Ref, useId, useImperativeHandle, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { BaseInput, type IBaseInputProps } from './BaseInput';
import type { InputState } from './frame/InputState';
import { shownMessage } from './frame/shownMessage';
import { spokenDescription } from './frame/spokenDescription';
import { spokenName } from './frame/spokenName';
import { ICON_CONTAINER_SIZE } from './inputConstants';
import { OptionList } from './select/OptionList';
import { optionsOfChildren } from './select/optionsOfChildren';
import { SelectHeader } from './select/SelectHeader';
import type { SelectOption, SelectOptionProps } from './select/SelectOption';

export type { SelectOption, SelectOptionProps };

type FrameProps = Pick<IBaseInputProps, 'label' | 'message' | 'error' | 'disabled' | 'style' | 'containerStyle'>;

export interface SelectProps<Value = string> extends FrameProps {
  value?: Value | null;
  /** Called without an option when the placeholder is chosen. */
  onChangeValue: (option?: SelectOption<Value>) => void;
  options?: readonly SelectOption<Value>[];
  /** `Select.Option` elements, in place of `options`. */
  children?: ReactNode;
  placeholder?: string;
  onOpen?: () => void;
  onClose?: (isOpen: false) => void;
  /** The text of the button that closes the list on iOS. */
  doneText?: string;
  onDonePress?: () => void;
  touchableWrapperProps?: Omit<TouchableProps, 'onPress' | 'children'>;
  testID?: string;
  ref?: Ref<IModalPortalHandle>;
}

export function Select<Value>({
  value,
  onChangeValue,
  options: givenOptions,
  children,
  placeholder,
  onOpen,
  onClose,
  doneText,
  onDonePress,
  touchableWrapperProps,
  containerStyle,
  testID = 'Select',
  ref,
  ...frameProps
}: SelectProps<Value>) {
  const { label, error, disabled } = frameProps;
  const [isOpen, setIsOpen] = useState(false);
  const [hasKeyboardFocus, focusHandlers] = useKeyboardFocus();
  const messageID = useId();

  function open() {
    if (disabled || isOpen) return;
    Keyboard.dismiss();
    setIsOpen(true);
    onOpen?.();
  }

  function close() {
    if (!isOpen) return;
    setIsOpen(false);
    onClose?.(false);
  }

  function pick(option?: SelectOption<Value>) {
    if ((option?.value ?? null) !== (value ?? null)) onChangeValue(option);
    close();
  }

  function finish() {
    close();
    onDonePress?.();
  }

  useImperativeHandle(ref, () => ({ open, close }));
  if (!givenOptions && !children) return <View style={containerStyle} />;

  const options = givenOptions ?? optionsOfChildren<Value>(children);
  const chosen = options.find((option) => option.value === value);
  const text = chosen?.inputLabel ?? chosen?.label ?? (isOpen ? placeholder : undefined);
  const title = label ?? placeholder ?? mobileUITranslation('SELECT.OPTIONS');

  return (
    <View style={containerStyle}>
      <Touchable
        accessibilityLabel={spokenName(title, [chosen?.inputLabel, chosen?.label].filter(Boolean).join(', '))}
        testID={testID}
        {...spokenDescription(messageID, shownMessage(frameProps), !!error)}
        {...touchableWrapperProps}
        {...focusHandlers}
        aria-expanded={isOpen}
        activeOpacity={1}
        disabled={disabled}
        style={[styles.area, touchableWrapperProps?.style]}
        onPress={open}
      >
        <BaseInput
          {...frameProps}
          focused={isOpen && !disabled}
          // Also for a chosen 0 or "", whose text would otherwise lie under the label.
          hasValue={!!value || !!chosen}
          messageID={messageID}
          style={[hasKeyboardFocus && styles.focusRing, frameProps.style]}
          renderIcon={(state) => <Arrow {...state} />}
          renderInput={({ valueColor }) => (
            <Text.Body1 numberOfLines={1} color={valueColor}>
              {text}
            </Text.Body1>
          )}
        />
      </Touchable>
      <Sheet
        visible={isOpen}
        label={title}
        dragFrom="handle"
        header={<SelectHeader title={title} doneText={doneText} onDone={finish} />}
        onDismiss={close}
      >
        <OptionList options={options} value={value} placeholder={placeholder} onPick={pick} testID={testID} />
      </Sheet>
    </View>
  );
}

function Arrow({ animation, labelColor }: InputState) {
  const rotate = animation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name={IconName.BottomAngle} size={ICON_CONTAINER_SIZE} color={labelColor} />
    </Animated.View>
  );
}

/** Draws nothing: `Select` reads its props. */
function Option<Value>(_props: SelectOptionProps<Value>) {
  return null;
}

Select.Option = Option;

const styles = StyleSheet.create({
  // The ring goes around the box alone, not around its message too.
  area: { outlineStyle: 'solid', outlineWidth: 0 },
  focusRing: { boxShadow: `0 0 0 2px ${Color.Primary}` },
});
