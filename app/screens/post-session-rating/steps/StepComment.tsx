import { SheetButton } from 'app/components/session-rating/SheetButton';
import { StepTitle } from 'app/components/session-rating/sheetParts';
import { useTranslation } from 'app/config/translations/useTranslation';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { PostSessionRatingErrorRequest } from './PostSessionRatingErrorRequest';

export function StepComment({ step, testID = 'Comment' }: IStepProps) {
  const t = useTranslation('POST_SESSION_RATING.OTHER_REASON_COMMENT');
  const { draft, changeDraft, loading, onFinishedStep } = usePostSessionRatingProvider();
  const comment = draft.comment ?? '';

  return (
    <ContainerLayout step={step}>
      <StepTitle testID={`${testID}-ExperienceNotes-Title`}>{t('TITLE')}</StepTitle>
      <VelmoriTextInput
        multiline
        numberOfLines={10}
        forceShowPlaceholder
        placeholder={t('INPUT_PLACEHOLDER')}
        accessibilityLabel={t('TITLE')}
        value={comment}
        testID={`${testID}-ExperienceNotes-TextInput`}
        onChangeText={(text) => changeDraft({ comment: text })}
      />
      <PostSessionRatingErrorRequest step={step} variant="lite" />
      <SheetButton
        text={t('SEND')}
        disabled={comment === ''}
        loading={loading}
        testID={`${testID}-ExperienceNotes-button`}
        onPress={() => onFinishedStep({ comment })}
      />
    </ContainerLayout>
  );
}
