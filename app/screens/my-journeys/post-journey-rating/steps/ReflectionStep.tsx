import { usePostJourneyRatingContext } from 'app/screens/my-journeys/post-journey-rating/ControllerProvider';
import {
  JourneyDifficultyReason,
  JourneyHighlightPoint,
  JourneyOverallReaction,
} from 'app/services/journey-rating/JourneyRating';
import { Checkbox } from 'mobile-ui/corvel/Checkbox';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { View } from 'react-native';
import { ContainerLayout, FILLED, useAnswerTexts } from './stepParts';

const MAX_TRACKING_CHARACTERS_ALLOWED = 100;
const { OtherReason } = JourneyDifficultyReason;

export function ReflectionStep() {
  const t = useAnswerTexts('REFLECTION');
  const { overall, draft, changeDraft, onFinishedStep } = usePostJourneyRatingContext();
  const reflection = draft.reflection ?? [];
  const text = draft.otherDifficulty ?? '';
  const options = Object.values(
    overall === JourneyOverallReaction.Bad ? JourneyDifficultyReason : JourneyHighlightPoint,
  );

  function tick(id: string, checked: boolean) {
    const ticked = options.filter((option) => (option === id ? checked : reflection.includes(option)));
    changeDraft({ reflection: ticked, ...(id === OtherReason && { otherDifficulty: null }) });
  }

  function submit() {
    const otherDifficulty = text.trim() || null;
    const answer = reflection.join(',').slice(0, MAX_TRACKING_CHARACTERS_ALLOWED);
    return onFinishedStep(
      'reflection',
      { reflection, otherDifficulty },
      { answer, ...(otherDifficulty && { otherDifficulty: FILLED }) },
    );
  }

  return (
    <ContainerLayout
      step="reflection"
      title={t('QUESTION')}
      button={{ label: 'CONTINUE', disabled: reflection.length === 0, onPress: submit }}
      testID="ReflectionStep"
    >
      <View>
        {options.map((id) => (
          <Checkbox
            key={id}
            label={t(`OPTIONS.${id}`)}
            checked={reflection.includes(id)}
            onChange={(checked) => tick(id, checked)}
          />
        ))}
        {reflection.includes(OtherReason) && (
          <VelmoriTextInput
            forceShowPlaceholder
            placeholder={t('INPUT_PLACEHOLDER')}
            returnKeyType="done"
            value={text}
            onChangeText={(typed) => changeDraft({ otherDifficulty: typed })}
          />
        )}
      </View>
    </ContainerLayout>
  );
}
