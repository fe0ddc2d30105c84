import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { Professional } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { useIsPhone } from 'mobile-ui/responsive/useIsPhone';
import { useSmallScreen } from 'mobile-ui/responsive/useSmallScreen';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { professionLabel } from './licenseLabels';
import { ProfessionalIndicators } from './ProfessionalIndicators';
import { ProfessionalName } from './ProfessionalName';
import { ProfessionalPhoto } from './ProfessionalPhoto';
import { ProfessionalPricePill } from './ProfessionalPricePill';

interface IProfessionalOverviewProps {
  professional: Professional;
  heart: ReactNode;
  /** Runs before the photo is enlarged. */
  onPhotoPress: () => void;
  onVideoPress: () => void;
  onRatingPress?: () => void;
  /** Makes the name a link. */
  onNamePress?: () => void;
  testID: string;
}

/** A professional at a glance: the body of a search result, and the top of a profile. */
export function ProfessionalOverview(props: IProfessionalOverviewProps) {
  const { professional, heart, onPhotoPress, onVideoPress, onRatingPress, onNamePress, testID } = props;
  const { displayName: name, imageUrl, videoUrl, summary } = professional;
  const t = useTranslation('PROFESSIONAL');
  const { show } = useActionAlert();
  const isPhone = useIsPhone();
  const sizeOnPhone = useSmallScreen() ? 200 : 240;

  function enlargePhoto() {
    onPhotoPress();
    const size = isPhone ? sizeOnPhone : 260;
    const imageContainerStyle = { width: size, height: size, borderRadius: unit(1), overflow: 'hidden' } as const;
    show({ showYellowDots: false, imageUrl, imageResizeMode: 'cover', imageContainerStyle });
  }

  const photo = <ProfessionalPhoto imageUrl={imageUrl} size={78} borderRadius={unit(1)} />;
  const nameLine = <ProfessionalName professional={professional} />;
  return (
    <View style={styles.body} testID={`${testID}-body`}>
      <View style={styles.row}>
        {imageUrl ? (
          <Touchable
            accessibilityLabel={t('MARKS.ENLARGE_PHOTO', { name })}
            hitSlop={16}
            onPress={enlargePhoto}
            testID={`${testID}-avatar`}
          >
            {photo}
          </Touchable>
        ) : (
          photo
        )}
        <View style={styles.identity}>
          {onNamePress ? (
            <Touchable accessibilityHint={t('MARKS.OPEN_PROFILE', { name })} onPress={onNamePress}>
              {nameLine}
            </Touchable>
          ) : (
            nameLine
          )}
          <Text.Body3 color={Color.Text.MediumGray} testID="license-id">
            {professionLabel(professional)}
          </Text.Body3>
          {videoUrl ? (
            <Touchable
              hitSlop={VIDEO_REACH}
              onPress={onVideoPress}
              style={styles.video}
              testID={`${testID}-video-presentation`}
            >
              <Icon name={IconName.Youtube} size={24} color={Color.Semantic.Danger} />
              <Text.Body3 weight="500" testID="video-presentation">
                {t('VIDEO_PRESENTATION')}
              </Text.Body3>
            </Touchable>
          ) : null}
        </View>
        {heart}
      </View>
      <ProfessionalIndicators professional={professional} onRatingPress={onRatingPress} testID={testID} />
      {summary ? (
        <Text.Body2 height={20} color={Color.Text.MediumGray}>
          {summary.replace(/\r\n?/g, '\n')}
        </Text.Body2>
      ) : null}
      <ProfessionalPricePill professional={professional} />
    </View>
  );
}

const VIDEO_REACH = unit(2);

const styles = StyleSheet.create({
  body: { gap: unit(1.5) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: unit(2) },
  identity: { flex: 1, gap: unit(0.25) },
  video: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(0.75),
    marginTop: unit(0.25),
    paddingVertical: unit(0.5),
    paddingHorizontal: unit(1),
    borderRadius: unit(1),
    backgroundColor: Color.Background[200],
  },
});
