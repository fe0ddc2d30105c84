import { SheetButton } from 'app/components/session-rating/SheetButton';
import { StepTitle } from 'app/components/session-rating/sheetParts';
import { Radio } from 'mobile-ui/inputs/Radio';
import { View } from 'react-native';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { getExperienceReasonTexts, getTranslationReasonsList } from '../rules/reasonTexts';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { PostSessionRatingErrorRequest } from './PostSessionRatingErrorRequest';

export function StepExperienceReasons({ step, testID = 'Container' }: IStepProps) {
  const { data, draft, changeDraft, loading, onFinishedStep } = usePostSessionRatingProvider();
  const ratingReason = draft.ratingReason ?? undefined;
  const { title = '', buttonText = '' } = getExperienceReasonTexts(data.overall);

  return (
    <ContainerLayout step={step}>
      <StepTitle testID={`${testID}-ExperienceReasons-Title`}>{title}</StepTitle>
      <View testID={`${testID}-ExperienceReasons-RadioContainer`}>
        <Radio.Group
          aria-label={title}
          selected={ratingReason}
          disableAll={loading}
          testID={`${testID}-ExperienceReasons-RadioGroup`}
          onValueChange={(reason) => changeDraft({ ratingReason: reason })}
        >
          {getTranslationReasonsList(data.overall, data.isFirstSession).map(({ value, label }) => (
            <Radio.Button key={value} value={value} label={label} />
          ))}
        </Radio.Group>
      </View>
      <PostSessionRatingErrorRequest step={step} />
      <SheetButton
        text={buttonText}
        disabled={!ratingReason}
        loading={loading}
        testID={`${testID}-ExperienceReasons-button`}
        onPress={() => onFinishedStep({ ratingReason })}
      />
    </ContainerLayout>
  );
}
