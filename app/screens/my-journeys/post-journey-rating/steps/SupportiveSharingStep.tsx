import { Textarea } from 'app/components/step-layout/Textarea';
import { usePostJourneyRatingContext } from 'app/screens/my-journeys/post-journey-rating/ControllerProvider';
import { ContainerLayout, FILLED, useAnswerTexts } from './stepParts';

const MAX_COMMENT_CHARACTERS_ALLOWED = 300;

export function SupportiveSharingStep() {
  const t = useAnswerTexts('SUPPORTIVE_SHARING');
  const { draft, changeDraft, onFinishedStep } = usePostJourneyRatingContext();
  const text = draft.supportiveSharing ?? '';

  function submit() {
    const supportiveSharing = text.trim();
    return onFinishedStep('supportiveSharing', { supportiveSharing }, { answer: supportiveSharing && FILLED });
  }

  return (
    <ContainerLayout
      step="supportiveSharing"
      title={t('QUESTION')}
      button={{ label: 'SEND', onPress: submit }}
      testID="SupportiveSharingStep"
    >
      <Textarea
        text={text}
        maxLength={MAX_COMMENT_CHARACTERS_ALLOWED}
        placeholder={t('INPUT_PLACEHOLDER')}
        returnKeyType="send"
        onChangeText={(typed) => changeDraft({ supportiveSharing: typed })}
        onSubmitEditing={submit}
      />
    </ContainerLayout>
  );
}
