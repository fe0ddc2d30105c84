import { useStorybookControls } from 'app/storybook/controls/useStorybookControls';
import { unit } from 'mobile-ui/grid/unit';
import { type ConcatSeparatorType, OneTimeCodeInput } from 'mobile-ui/inputs/OneTimeCodeInput';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HideKeyboard } from './HideKeyboard';

export function OneTimeCodeInputStory() {
  const [code, setCode] = useState('');
  const [{ concatSeparators, ...values }, renderStorybookControls] = useStorybookControls(
    {
      concatSeparators: { type: 'string', title: 'Concat Separators', initialValue: '' },
      separateInGroups: { type: 'boolean', title: 'Separate in groups', initialValue: false },
      error: { type: 'string', title: 'Error Message', initialValue: '' },
      disabled: { type: 'boolean', title: 'Disable inputs', initialValue: false },
      message: { type: 'string', title: 'Message', initialValue: 'Please check your messages for this code' },
    },
    (_values, propsText) => `<OneTimeCodeInput onChange={setCode} ${propsText} />`,
  );
  return (
    <>
      <HideKeyboard style={styles.page}>
        <Text.Headline1>OneTimeCode</Text.Headline1>
        <Text.Body1>{`Value: ${code}`}</Text.Body1>
        <OneTimeCodeInput
          {...values}
          concatSeparators={concatSeparators as ConcatSeparatorType}
          value={code}
          onChange={setCode}
        />
      </HideKeyboard>
      {renderStorybookControls()}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%', padding: unit(2), gap: unit(2) } });
