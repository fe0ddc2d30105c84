import { I18n } from 'app/config/translations/I18n';
import type { PostOnboardingOption } from 'app/services/post-onboarding/PostOnboardingService';
import { Color } from 'mobile-ui/colors/Color';
import { PostOnboardingColors } from 'mobile-ui/colors/PostOnboardingColors';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { OptionIcon } from './OptionIcon';

type Card = PostOnboardingOption & { isRecommended?: boolean };

interface ICardGridProps<Option> {
  options: readonly Option[];
  selectedKey?: string;
  onPress: (option: Option) => unknown;
  /** The step's test ID, with which those of the cards begin. */
  testID: string;
  name: 'options' | 'goals' | 'reasons';
}

/** Options in two columns, of which one can be chosen. */
export function CardGrid<Option extends Card>(props: ICardGridProps<Option>) {
  const { options, selectedKey, onPress, testID, name } = props;
  const hasBadges = options.some(({ isRecommended }) => isRecommended);
  return (
    <View
      role="radiogroup"
      style={[styles.grid, hasBadges && styles.roomForBadges]}
      testID={`${testID}-${name}-card-list`}
    >
      {options.map((option, index) => (
        <CardItem
          key={option.key}
          option={option}
          isSelected={option.key === selectedKey}
          onPress={() => onPress(option)}
          testID={`${testID}-card-item-${index}`}
        />
      ))}
    </View>
  );
}

interface ICardItemProps {
  option: Card;
  isSelected: boolean;
  onPress: () => unknown;
  testID: string;
}

function CardItem({ option, isSelected, onPress, testID }: ICardItemProps) {
  const { title, description, iconUrl, isRecommended } = option;
  const width = Math.floor((useScreenDimensions().width - unit(8)) / 2);
  const badge = isRecommended ? I18n.t('POST_ONBOARDING.STEPS.REASONS.RECOMMENDED') : undefined;

  return (
    <Touchable
      behavior="opacity"
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={[title, description, badge].filter(Boolean).join('. ')}
      style={[styles.card, { width }, !title && styles.lowCard, isSelected && styles.selected]}
      onPress={onPress}
      testID={testID}
    >
      <OptionIcon uri={iconUrl} size={unit(3)} />
      {title ? (
        <Text.Body2 weight="600" color={Color.White}>
          {title}
        </Text.Body2>
      ) : null}
      <Text.Body3 weight={title ? '400' : '600'} color={Color.White}>
        {description}
      </Text.Body3>
      {badge && (
        <View style={styles.badge}>
          <Text.Body3 weight="600" color={Color.White}>
            {badge}
          </Text.Body3>
        </View>
      )}
    </Touchable>
  );
}

const BORDER = 2;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: unit(2), paddingBottom: unit(2) },
  roomForBadges: { paddingTop: unit(2), rowGap: unit(3) },
  card: {
    minHeight: unit(18),
    gap: unit(1),
    paddingVertical: unit(2) - BORDER,
    // "Autoconhecimento" has to fit on a small phone.
    paddingHorizontal: unit(1.5) - BORDER,
    borderWidth: BORDER,
    borderColor: 'transparent',
    borderRadius: unit(1),
    backgroundColor: PostOnboardingColors.UnselectedCard,
  },
  lowCard: { minHeight: unit(14) },
  selected: { borderColor: WidgetColors.SoftPurple, backgroundColor: PostOnboardingColors.Panel },
  badge: {
    position: 'absolute',
    top: -10 - BORDER,
    right: unit(2),
    paddingVertical: 2,
    paddingHorizontal: unit(1),
    borderRadius: unit(2),
    backgroundColor: PostOnboardingColors.Recommended,
  },
});
