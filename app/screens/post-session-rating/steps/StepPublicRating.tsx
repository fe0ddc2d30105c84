import { SheetButton, SheetTextButton } from 'app/components/session-rating/SheetButton';
import { StepSubtitle, StepTitle } from 'app/components/session-rating/sheetParts';
import { StartRating } from 'app/components/star-rating/StartRating';
import { useTranslation } from 'app/config/translations/useTranslation';
import { GoodRatingTypes, OverallReactionTypes } from 'app/services/ratings/ratingAnswers';
import type { SessionRatingSheet } from 'app/services/ratings/SessionRating';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { PostSessionRatingAT } from '../PostSessionRatingAT';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { PostSessionRatingErrorRequest } from './PostSessionRatingErrorRequest';

const FIVE_STAR_REASONS: unknown[] = [GoodRatingTypes.WelcomeFeeling, GoodRatingTypes.GoodMatch];

export function StepPublicRating({ step, testID = 'Step' }: IStepProps) {
  const t = useTranslation('POST_SESSION_RATING.PUBLIC_RATING');
  const { data, draft, changeDraft, professionalName, loading, onFinishedStep } = usePostSessionRatingProvider();
  const rating = draft.rating ?? (FIVE_STAR_REASONS.includes(data.ratingReason) ? 5 : 0);
  const comment = draft.comment ?? null;
  const [isRatingLater, setIsRatingLater] = useState(false);
  const placeholder = t(`INPUT_PLACEHOLDER.${placeholderKey(data)}`);

  async function rateLater() {
    setIsRatingLater(true);
    PostSessionRatingAT.rateLaterClick();
    await onFinishedStep({});
    setIsRatingLater(false);
  }

  return (
    <ContainerLayout step={step}>
      <StepTitle isCentred testID={`${testID}-PublicRating-Title`}>
        {t('TITLE')}
      </StepTitle>
      <StepSubtitle testID={`${testID}-PublicRating-Subtitle`}>{t('SUBTITLE', { professionalName })}</StepSubtitle>
      <StartRating rating={rating} onRate={(stars) => changeDraft({ rating: stars })} />
      {rating > 0 && (
        <VelmoriTextInput
          multiline
          numberOfLines={10}
          forceShowPlaceholder
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          value={comment ?? ''}
          style={styles.field}
          testID={`${testID}-PublicRating-TextInput`}
          onChangeText={(text) => changeDraft({ comment: text })}
        />
      )}
      <PostSessionRatingErrorRequest step={step} variant="lite" />
      {rating > 0 && (
        <SheetButton
          text={t('SEND')}
          loading={loading && !isRatingLater}
          testID={`${testID}-PublicRating-button`}
          onPress={() => onFinishedStep({ rating, comment })}
        />
      )}
      <SheetTextButton
        text={t('RATE_LATER')}
        disabled={loading}
        testID={`${testID}-RateLater-button`}
        onPress={rateLater}
      />
    </ContainerLayout>
  );
}

function placeholderKey({ isFirstSession, overall }: SessionRatingSheet) {
  if (!isFirstSession) return 'HELPER';
  return overall === OverallReactionTypes.Good ? 'GOOD' : 'LOVED';
}

const styles = StyleSheet.create({ field: { height: unit(10) } });
