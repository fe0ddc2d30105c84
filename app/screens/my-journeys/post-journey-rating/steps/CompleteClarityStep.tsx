import { usePostJourneyRatingContext } from 'app/screens/my-journeys/post-journey-rating/ControllerProvider';
import { JourneyStepClarity } from 'app/services/journey-rating/JourneyRating';
import { Radio } from 'mobile-ui/inputs/Radio';
import { ContainerLayout, useAnswerTexts } from './stepParts';

export function CompleteClarityStep() {
  const t = useAnswerTexts('COMPLETE_CLARITY');
  const { draft, changeDraft, loading, onFinishedStep } = usePostJourneyRatingContext();
  const answer = draft.completeClarity ?? undefined;
  const submit = () => answer && onFinishedStep('completeClarity', { completeClarity: answer }, { answer });

  return (
    <ContainerLayout
      step="completeClarity"
      title={t('QUESTION')}
      button={{ label: 'CONTINUE', disabled: !answer, onPress: submit }}
      testID="CompleteClarityStep"
    >
      <Radio.Group
        selected={answer}
        onValueChange={(chosen) => changeDraft({ completeClarity: chosen })}
        disableAll={loading}
      >
        {Object.values(JourneyStepClarity).map((value) => (
          <Radio.Button key={value} value={value} label={t(`OPTIONS.${value}`)} />
        ))}
      </Radio.Group>
    </ContainerLayout>
  );
}
