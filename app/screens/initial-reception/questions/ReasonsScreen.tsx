import { Textarea } from 'app/components/step-layout/Textarea';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ActionButtonWrapper } from 'app/screens/initial-reception/ActionButtonWrapper';
import { useReception } from 'app/screens/initial-reception/flow/ReceptionContext';
import { ReceptionTestID } from 'app/screens/initial-reception/ReceptionTestID';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Checkbox } from 'mobile-ui/corvel/Checkbox';
import { unit } from 'mobile-ui/grid/unit';
import { FailureNotice } from 'mobile-ui/list/FailureNotice';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListOptionsLoading } from './LoadingContent';
import { Question } from './Question';
import { MAX_NUMBER_OF_CHARACTERS } from './textQuestions';

export function ReasonsScreen() {
  const t = useTranslation('INITIAL_RECEPTION.STEPS.REASONS');
  const { reasons, setAnswer, continueFrom, isBusy } = useReception();
  /** Titles, in the order in which they were checked. */
  const [selection, setSelection] = useState<string[]>([]);
  const [customReason, setCustomReason] = useState('');
  const [isTextMissed, setIsTextMissed] = useState(false);

  const other = t('OTHER_OPTION');
  const hasOther = selection.includes(other);

  const row = (title: string, place: number) => ({
    title,
    checked: selection.includes(title),
    onChange: (checked: boolean) =>
      setSelection((titles) => [...titles.filter((held) => held !== title), ...(checked ? [title] : [])]),
    testID: `${ReceptionTestID.ReasonsScreen}-reason-${place}`,
  });

  function type(text: string) {
    setIsTextMissed(!text);
    setCustomReason(text);
  }

  function submit() {
    if (hasOther && !customReason) return setIsTextMissed(true);
    setAnswer(
      'reasonsScreen',
      selection.map((title) => (title === other ? { [other]: customReason } : title)),
    );
    continueFrom('reasonsScreen');
  }

  function renderOptions() {
    if (reasons.isRefreshing) return <ListOptionsLoading />;
    if (!reasons.data) return <FailureNotice message={t('LOAD_FAILED')} onRetry={reasons.refresh} />;
    return (
      <>
        {reasons.data.map(({ title, description }, place) => (
          <View key={title} style={styles.separated}>
            <Reason {...row(title, place)}>
              {description ? <Text.Body2 color={SessionCardColors.neutralDark02}>{description}</Text.Body2> : null}
            </Reason>
          </View>
        ))}
        <Reason {...row(other, reasons.data.length)}>
          {hasOther && (
            <Textarea
              hideCounter
              text={customReason}
              maxLength={MAX_NUMBER_OF_CHARACTERS}
              error={isTextMissed ? t('ERROR') : undefined}
              showErrorOnFocus
              accessibilityLabel={other}
              style={styles.box}
              inputStyles={styles.input}
              onChangeText={type}
            />
          )}
        </Reason>
      </>
    );
  }

  return (
    <ActionButtonWrapper
      disabled={selection.length === 0 || (hasOther && isTextMissed)}
      loading={isBusy}
      showsEnd={hasOther}
      onPress={submit}
    >
      <Question title={t('TITLE')} testID={ReceptionTestID.ReasonsScreen}>
        {renderOptions()}
      </Question>
    </ActionButtonWrapper>
  );
}

interface IReasonProps {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  testID: string;
  children: ReactNode;
}

function Reason({ title, checked, onChange, testID, children }: IReasonProps) {
  const checkboxID = `${testID}-checkbox-container`;
  return (
    <View testID={testID}>
      <View testID={checkboxID}>
        <Checkbox label={title} checked={checked} onChange={onChange} testID={`${checkboxID}-checkbox-toggle`} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  separated: {
    paddingBottom: unit(2),
    marginBottom: unit(1),
    borderBottomWidth: 1,
    borderBottomColor: SessionCardColors.neutralColorLight,
  },
  box: { height: 56 },
  input: { height: 40 },
});
