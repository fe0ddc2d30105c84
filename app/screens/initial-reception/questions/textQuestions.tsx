import { Textarea } from 'app/components/step-layout/Textarea';
import { I18n } from 'app/config/translations/I18n';
import { ActionButtonWrapper } from 'app/screens/initial-reception/ActionButtonWrapper';
import { useReception } from 'app/screens/initial-reception/flow/ReceptionContext';
import { ReceptionTestID } from 'app/screens/initial-reception/ReceptionTestID';
import { Question } from './Question';

export const MAX_NUMBER_OF_CHARACTERS = 200;

export const WhichMedicineScreen = () => (
  <TextQuestion
    screen="whichMedicineScreen"
    title={I18n.t('INITIAL_RECEPTION.STEPS.MEDICINES.WHICH_MEDICINE')}
    action="Next"
    testID={ReceptionTestID.WhichMedicineScreen}
  />
);

export const DifficultiesScreen = () => (
  <TextQuestion
    screen="difficultiesScreen"
    title={I18n.t('INITIAL_RECEPTION.STEPS.DIFFICULTIES.TITLE')}
    action="Send"
    testID={ReceptionTestID.DifficultiesScreen}
  />
);

interface ITextQuestionProps {
  screen: 'whichMedicineScreen' | 'difficultiesScreen';
  title: string;
  action: 'Next' | 'Send';
  testID: string;
}

function TextQuestion({ screen, title, action, testID }: ITextQuestionProps) {
  const { answers, setAnswer, continueFrom, isBusy } = useReception();
  const submit = () => continueFrom(screen);
  return (
    <ActionButtonWrapper action={action} loading={isBusy} onPress={submit}>
      <Question title={title} subtitle={I18n.t('INITIAL_RECEPTION.STEPS.SUBTITLE')} testID={testID}>
        <Textarea
          text={answers[screen]}
          maxLength={MAX_NUMBER_OF_CHARACTERS}
          accessibilityLabel={title}
          returnKeyType={action === 'Send' ? 'send' : 'next'}
          onChangeText={(text) => setAnswer(screen, text)}
          onSubmitEditing={submit}
        />
      </Question>
    </ActionButtonWrapper>
  );
}
