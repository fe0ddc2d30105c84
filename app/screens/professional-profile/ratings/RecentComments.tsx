import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { SnapPager, type SnapPagerHandle } from 'app/components/carousel/SnapPager';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Icon } from 'mobile-ui/corvel/Icon';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IProfilePartProps } from '../IProfilePartProps';

const CONTROLS = [
  { step: -1, interaction: 'previous-click', label: 'PREVIOUS', icon: 'chevron-left' },
  { step: 1, interaction: 'next-click', label: 'NEXT', icon: 'chevron-right' },
] as const;

export function RecentComments({
  items,
  professional,
  trackerParams,
  testID,
}: IProfilePartProps & { items: ReactElement[] }) {
  const t = useTranslation('PROFESSIONAL.RATINGS');
  const { width } = useScreenDimensions();
  const pager = useRef<SnapPagerHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);

  function turn({ step, interaction }: (typeof CONTROLS)[number]) {
    const activeItemIndex = Math.max(0, Math.min(items.length - 1, activeIndex + step));
    const payload = { professionalId: professional.id, activeItemIndex, ...trackerParams };
    ProfessionalDetailsAT.clickCommentCarouselControls(payload, { interaction });
    pager.current?.snapToItem(activeItemIndex);
  }

  return (
    <View testID={testID}>
      {items.length > 1 && (
        <View style={styles.header}>
          <Text.Body2 weight="600" style={styles.title}>
            {t('RECENT_COMMENTS')}
          </Text.Body2>
          {CONTROLS.map((control) => (
            <Touchable
              key={control.label}
              accessibilityLabel={t(control.label)}
              style={styles.control}
              onPress={() => turn(control)}
            >
              <Icon name={control.icon} color="brand.pure" />
            </Touchable>
          ))}
        </View>
      )}
      <SnapPager
        ref={pager}
        tabIndex={0}
        slides={items}
        currentIndex={activeIndex}
        onSnapToItem={setActiveIndex}
        sliderWidth={width}
        itemWidth={Math.round(width * 0.85)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  control: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
