import { Carousel } from 'app/components/carousel/Carousel';
import { Color } from 'mobile-ui/colors/Color';
import { BLACK } from 'mobile-ui/legacy/legacyPalette';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import type { InviterSummary } from './loadInviter';
import { loginSignupInfo } from './loginSignupInfo';
import { SlideAbout } from './SlideAbout';
import { SlideCompany } from './SlideCompany';
import { SlideUser } from './SlideUser';

interface ISliderProps extends Pick<ScrollViewProps, 'onScroll'> {
  inviter?: InviterSummary;
}

const INACTIVE_DOT_COLOR = Color.hexToRGBA(BLACK, 0.6);

/** Who has invited, if anybody, and then what the service offers. */
export function Slider({ inviter, onScroll }: ISliderProps) {
  const InviterSlide = inviter?.type === 'company' ? SlideCompany : SlideUser;
  return (
    <Carousel
      dotColor={Color.White}
      inactiveDotColor={INACTIVE_DOT_COLOR}
      initialNumToRender={1}
      containerCustomStyle={styles.slides}
      onScroll={onScroll}
    >
      {inviter && <InviterSlide {...inviter} />}
      {loginSignupInfo.map(({ image, content }) => (
        <SlideAbout key={content} picture={image} text={content} />
      ))}
    </Carousel>
  );
}

const styles = StyleSheet.create({ slides: { flex: 1 } });
