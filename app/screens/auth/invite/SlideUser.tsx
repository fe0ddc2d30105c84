import { Polaroid } from 'app/components/polaroid/Polaroid';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import { isSmallHeight } from './isSmallHeight';
import type { InviterSummary } from './loadInviter';
import { SlidePage } from './SlidePage';

const SMALL = { portrait: unit(12), boxShare: 0.56, size: 16 };
const REGULAR = { portrait: unit(17), boxShare: 0.68, size: 18 };

/** The user or the professional who sent the invitation. */
export function SlideUser({ type, name, picture }: InviterSummary) {
  const t = useTranslation('AUTH.INVITE.B2C');
  const { width, height } = useScreenDimensions();
  const { portrait, boxShare, size } = isSmallHeight(height) ? SMALL : REGULAR;
  const callout = { size, height: 28, weight: '700', align: 'center', color: Color.White } as const;

  return (
    <SlidePage>
      <Text.Headline4 role="heading" {...callout}>
        {t(type === 'user' ? 'USER.CALLOUT' : 'PROFESSIONAL.CALLOUT', { name })}
      </Text.Headline4>
      <Polaroid
        avatarUrl={picture}
        size={portrait}
        containerStyle={{ width: boxShare * width, height: boxShare * width }}
      />
      {type === 'user' && (
        <Text.Headline4 {...callout} style={styles.subCallout}>
          {t('USER.SUB_CALLOUT')}
        </Text.Headline4>
      )}
    </SlidePage>
  );
}

const styles = StyleSheet.create({ subCallout: { maxWidth: '70%' } });
