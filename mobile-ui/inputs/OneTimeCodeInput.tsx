import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Text } from 'mobile-ui/typography/Text';
import { Fragment, type ReactNode, useId } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { spokenDescription } from './frame/spokenDescription';
import { CodeBox } from './one-time-code/CodeBox';
import { type IOneTimeCodeSetup, useOneTimeCode } from './one-time-code/useOneTimeCode';
import { VelmoriTextInput } from './VelmoriTextInput';

export type { ConcatSeparatorType, OneTimeCodeFieldsRefs } from './one-time-code/useOneTimeCode';

export interface OneTimeCodeInputProps extends IOneTimeCodeSetup {
  /** Two groups of three. */
  separateInGroups?: boolean;
  /** Stands between the groups in place of the dash. */
  groupSeparator?: ReactNode;
  error?: string | null;
  message?: string;
  isLoading?: boolean;
  disabled?: boolean;
  testID?: string;
}

const SECOND_GROUP_START = 3;
const DASH = '-';

/** The six boxes for a code sent by text message. It can be typed, pasted or taken from the phone's suggestion. */
export function OneTimeCodeInput({
  separateInGroups,
  groupSeparator,
  error,
  message,
  isLoading,
  disabled,
  testID = 'OneTimeCodeInput',
  ...setup
}: OneTimeCodeInputProps) {
  const { joined, boxes } = useOneTimeCode(setup);
  const messageID = useId();
  const text = error || message;

  return (
    <View>
      <VelmoriTextInput
        disabled
        value={joined}
        accessibilityLabel={mobileUITranslation('CODE.WHOLE')}
        containerStyle={styles.forScreenReaders}
        testID={`${testID}-input-concatenated`}
      />

      <View style={styles.row} testID={testID}>
        {boxes.map((box) => (
          <Fragment key={box.tabindex}>
            {separateInGroups && box.tabindex === SECOND_GROUP_START && (
              <View style={styles.separator} testID={`${testID}-group-separator-container`}>
                {groupSeparator ?? <Text.Body1 testID={`${testID}-group-separator`}>{DASH}</Text.Body1>}
              </View>
            )}
            <CodeBox
              {...box}
              {...spokenDescription(messageID, text, !!error)}
              accessibilityLabel={mobileUITranslation('CODE.DIGIT', { number: box.tabindex + 1 })}
              error={!!error}
              showErrorOnFocus
              disabled={disabled}
              testID={`${testID}-input-${box.tabindex}`}
            />
          </Fragment>
        ))}
      </View>

      <View aria-live={error ? 'off' : 'polite'} style={styles.message} testID={`${testID}-message-container`}>
        {!!text && (
          <Text.Caption
            id={messageID}
            role={error ? 'alert' : undefined}
            variation={error ? 'danger' : 'primary'}
            testID={`${testID}-message-text`}
          >
            {text}
          </Text.Caption>
        )}
        {isLoading && <ActivityIndicator aria-label={mobileUITranslation('LOADING')} color={Color.Primary} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  forScreenReaders: { position: 'absolute', width: '100%', zIndex: -1, opacity: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: unit(0.5) },
  separator: { width: unit(1.5), alignItems: 'center' },
  message: { marginTop: unit(1), minHeight: unit(2), gap: unit(1) },
});
