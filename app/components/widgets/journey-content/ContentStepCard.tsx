import leaves from 'app/components/widgets/assets/leaves.svg';
import { TouchSurface } from 'app/components/widgets/frame/TouchSurface';
import { lookUp } from 'app/components/widgets/rules/lookUp';
import { I18n } from 'app/config/translations/I18n';
import { Image, type ImageSource } from 'app/platform/Image';
import { ContentTypes } from 'app/services/content/ContentTypes';
import type { ContentProgress } from 'app/services/journeys/MyJourney';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Icon as CorvelIcon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { IconSizeType } from 'mobile-ui/icons/IconSizeType';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface IContentStepCardProps extends Partial<Pick<ContentProgress, 'totalContents' | 'totalFinished'>> {
  title?: string;
  /** One of `ContentTypes`. */
  type?: string;
  /** In seconds. */
  duration?: number;
  /** Not shown while the card is locked. */
  tag?: ReactNode;
  isBlocked?: boolean;
  /** What a locked card says, in which colour and over which drawing. */
  lock: { text: string; color: string; drawing?: ImageSource };
  onPress: () => void;
  /** If given, the card asks for a rating instead of showing how many contents are done. */
  onRate?: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

const TYPE_ICONS = {
  [ContentTypes.VIDEO]: IconName.Video,
  [ContentTypes.AUDIO]: IconName.AudioOutline,
  [ContentTypes.EXERCISE]: IconName.Brain,
  [ContentTypes.TEST]: IconName.List,
};

/** A step of either kind of journey that consists of contents: open, finished, or still locked. */
export function ContentStepCard(props: IContentStepCardProps) {
  const { title, type, tag, isBlocked, lock, onPress, onRate, style, testID } = props;
  const icon = lookUp(TYPE_ICONS, type);
  const duration = durationLabelOf(props.duration);
  const drawing = isBlocked ? lock.drawing : leaves;
  const unlessBlocked = (color: string) => (isBlocked ? WidgetColors.Locked : color);

  function renderStatus() {
    if (isBlocked) return <LockLabel {...lock} testID={`${testID}-button-locked`} />;
    if (onRate) return <RateButton title={title} onPress={onRate} testID={`${testID}-button`} />;
    return <DimensionContentProgress totalContents={props.totalContents} totalFinished={props.totalFinished} />;
  }

  return (
    <TouchSurface
      onPress={onPress}
      disabled={isBlocked}
      style={[styles.card, isBlocked && styles.blocked, style]}
      testID={testID}
    >
      {drawing ? <Image source={drawing} resizeMode="contain" style={styles.drawing} /> : null}
      <View style={styles.facts}>
        {icon && <Icon name={icon} size={IconSizeType.JourneyIcon} color={unlessBlocked(Color.Text.DarkGray)} />}
        {duration && (
          <Text.Body3 weight="600" color={unlessBlocked(Color.Text.SlateGray)} style={styles.duration}>
            {duration}
          </Text.Body3>
        )}
        {isBlocked ? null : tag}
      </View>
      <Touchable onPress={onPress} disabled={isBlocked} accessibilityLabel={title} behavior="opacity">
        <Text.Body1 weight="600" color={unlessBlocked(WidgetColors.DeepPurple)}>
          {title}
        </Text.Body1>
      </Touchable>
      {renderStatus()}
    </TouchSurface>
  );
}

/** "6 MIN" for 330 seconds; nothing for a content without a length. */
function durationLabelOf(seconds?: number | null): string | undefined {
  return seconds ? I18n.t('MY_JOURNEYS.DURATION', { minutes: Math.round(seconds / 60) }) : undefined;
}

function LockLabel({ text, color, testID }: { text: string; color: string; testID: string }) {
  return (
    <View style={styles.status} testID={testID}>
      <Icon name={IconName.LockOutline} size={IconSizeType.JourneyIcon} />
      <Text.Body2 weight="600" color={color} style={styles.statusText}>
        {text}
      </Text.Body2>
    </View>
  );
}

function RateButton({ title, onPress, testID }: { title?: string; onPress: () => void; testID: string }) {
  const text = I18n.t('MY_JOURNEYS.CARD_RATE_CONTENT');
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={title ? `${text}: ${title}` : text}
      style={styles.status}
      testID={testID}
    >
      <Icon name={IconName.LumoStarOutline} size={IconSizeType.JourneyIcon} />
      <Text.Body2 weight="600" color={Color.Primary} style={styles.statusText}>
        {text}
      </Text.Body2>
    </Touchable>
  );
}

function DimensionContentProgress({ totalContents = 0, totalFinished = 0 }) {
  return (
    <View style={styles.status}>
      <CorvelIcon name="circle-check" size={IconSizeType.JourneyIcon} color={Color.Text.SlateGray} />
      <Text.Body2 weight="600" color={Color.Text.SlateGray} style={styles.statusText}>
        {I18n.t('MY_JOURNEY.JOURNEY.CONTENT_COMPLETED', { totalContents, totalFinished })}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: unit(2),
    paddingTop: unit(1.5),
    paddingBottom: unit(0.5),
    borderRadius: unit(1),
    overflow: 'hidden',
    backgroundColor: Color.White,
  },
  blocked: { backgroundColor: WidgetColors.Fill },
  drawing: {
    position: 'absolute',
    right: -unit(0.5),
    bottom: -unit(0.5),
    width: unit(8),
    height: unit(8),
    opacity: 0.5,
  },
  facts: { minHeight: unit(4), flexDirection: 'row', alignItems: 'center', gap: unit(1), marginBottom: unit(0.5) },
  duration: { marginRight: unit(1), letterSpacing: 1.5 },
  status: {
    minHeight: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: unit(1),
  },
  statusText: { flexShrink: 1 },
});
