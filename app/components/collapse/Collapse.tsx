import { random } from 'app/platform/random';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapseHeader } from './CollapseHeader';
import type { ICollapseProps } from './ICollapseProps';
import { useScrollRequest } from './useScrollRequest';

const palette = defaultTheme();

/** A section whose body opens and closes under its header. */
export function Collapse(props: ICollapseProps) {
  const { body, bodyComponent, isControlled, selected, background } = props;
  const [ownId] = useState(() => random.uuid());
  const [isOpenByItself, setIsOpenByItself] = useState(false);
  const { sectionRef, onBodyLayout } = useScrollRequest(props);

  const id = props.id ?? ownId;
  const isOpen = isControlled ? Boolean(props.isCollapsed) || selected === id : isOpenByItself;
  const backgroundColor = background ?? palette.background.support;

  function toggle() {
    props.onToggle?.(selected === id ? null : id);
    if (!isControlled) setIsOpenByItself(!isOpenByItself);
  }

  return (
    <View
      ref={sectionRef}
      collapsable={false}
      style={[styles.section, props.style, background ? { backgroundColor: background } : null]}
    >
      <CollapseHeader
        title={props.title}
        renderTitleComponent={props.renderTitleComponent}
        hideIcon={props.hideIcon}
        disabled={props.disabled}
        isOpen={isOpen}
        background={backgroundColor}
        onPress={toggle}
      />
      {bodyComponent ? (
        isOpen && bodyComponent
      ) : (
        <View
          testID="collapse-body"
          style={[isOpen ? [styles.openBody, { backgroundColor }] : styles.closedBody, props.bodyStyle]}
          onLayout={onBodyLayout}
        >
          <View style={!isOpen && styles.hidden}>
            {props.renderBodyComponent ?? (
              // A view holds the label and the value: of a text, iOS would read only the label.
              <View
                accessible
                accessibilityLabel={mobileUITranslation('COLLAPSE.BODY')}
                accessibilityValue={{ text: body }}
              >
                <Text.Body1 color={palette.inactiveColor}>{body}</Text.Body1>
              </View>
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderRadius: unit(1) },
  openBody: {
    paddingVertical: unit(1),
    paddingHorizontal: unit(2),
    borderBottomLeftRadius: unit(1),
    borderBottomRightRadius: unit(1),
  },
  closedBody: { height: 0, overflow: 'hidden' },
  // The closed body keeps its state, but is out of reach of keyboards and screen readers.
  hidden: { display: 'none' },
});
