import { SheetButton, SheetTextButton } from 'app/components/session-rating/SheetButton';
import { StepSubtitle, StepTitle, ThanksPicture } from 'app/components/session-rating/sheetParts';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { unit } from 'mobile-ui/grid/unit';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { parseCompletedParams } from '../rules/parseCompletedParams';
import { getTranslationKey } from '../rules/reasonTexts';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { useWaysForward } from './useWaysForward';

export function StepCompleted({ step, testID = 'Completed' }: IStepProps) {
  const t = useTranslation('POST_SESSION_RATING.THANKS_RATING');
  const { data } = usePostSessionRatingProvider();
  const { actions } = useWaysForward();
  const { primaryButton, secondaryButton } = parseCompletedParams(data);

  return (
    <ContainerLayout step={step}>
      <ThanksPicture size={unit(5)} testID={`${testID}-RatingThanks-image`} />
      <StepTitle isCentred testID={`${testID}-RatingThanks-Title`}>
        {t('TITLE')}
      </StepTitle>
      {data.ratingReason && (
        <StepSubtitle testID={`${testID}-RatingThanks-Subtitle`}>
          {t(`REASON_HELPER.${getTranslationKey(data.ratingReason)}`)}
        </StepSubtitle>
      )}
      <SheetButton
        text={primaryButton.label}
        size={ButtonSizes.S}
        testID={`${testID}-RatingThanks-primaryButton`}
        onPress={actions[primaryButton.action]}
      />
      {secondaryButton && (
        <SheetTextButton
          text={secondaryButton.label}
          size={ButtonSizes.S}
          testID={`${testID}-RatingThanks-secondaryButton`}
          onPress={actions[secondaryButton.action]}
        />
      )}
    </ContainerLayout>
  );
}
