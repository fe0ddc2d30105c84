import trophy from 'app/assets/images/trophy.svg';
import { roundUpToMinutes } from 'app/components/content/minutes';
import { I18n } from 'app/config/translations/I18n';
import { Image } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { ContentColors } from 'mobile-ui/colors/ContentColors';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { IconSizeType } from 'mobile-ui/icons/IconSizeType';
import { NAV_BAR_SIZE } from 'mobile-ui/nav-bar/NAV_BAR_SIZE';
import { DeprecatedCaption } from 'mobile-ui/typography/deprecated/DeprecatedCaption';
import { DeprecatedHeader } from 'mobile-ui/typography/deprecated/DeprecatedHeader';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { defaultImageHeight, useLanding } from './ContentContext';

interface ILandingHeaderProps {
  /** Shows a trophy once the person has completed the content. */
  showTrophy?: boolean;
  children?: ReactNode;
}

/** The title and the duration, over the cover. */
export function LandingHeader({ showTrophy, children }: ILandingHeaderProps) {
  const { content, scrollY, setBlockHeight } = useLanding();
  const minutes = roundUpToMinutes(content.duration);
  const opacity = scrollY.interpolate({ inputRange: [0, 10], outputRange: [1, 0], extrapolate: 'clamp' });

  return (
    <View style={styles.header} onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}>
      <Animated.View style={{ opacity }}>
        <DeprecatedHeader role="heading" variant="light">
          {content.title}
        </DeprecatedHeader>
      </Animated.View>
      <View style={styles.facts}>
        {minutes > 0 && (
          <View style={styles.fact}>
            <Icon name={IconName.JourneyClock} size={IconSizeType.JourneyIcon} color={Color.White} />
            <DeprecatedCaption variant="light">{I18n.t('CONTENT.MINUTES', { amount: minutes })}</DeprecatedCaption>
          </View>
        )}
        {showTrophy && (content.completion?.maxPercentage ?? 0) >= 100 && <LandingTrophy />}
      </View>
      {children}
    </View>
  );
}

function LandingTrophy() {
  return (
    <View style={[styles.fact, styles.tag]}>
      <Image source={trophy} style={styles.trophy} />
      <Text.Caption weight="500" color={Color.Text.DarkGray}>
        {I18n.t('JOURNEY.COMPLETED')}
      </Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: defaultImageHeight,
    justifyContent: 'flex-end',
    gap: unit(1),
    marginTop: NAV_BAR_SIZE,
    paddingHorizontal: unit(2),
    paddingBottom: unit(3),
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: unit(0.5) },
  tag: { paddingVertical: unit(0.5), paddingHorizontal: unit(1), borderRadius: 5, backgroundColor: ContentColors.Gold },
  trophy: { width: unit(2), height: unit(2) },
});
