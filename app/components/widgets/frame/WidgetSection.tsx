import type { ImageSource } from 'app/platform/Image';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { getShadow } from 'mobile-ui/legacy/getShadow';
import { BLACK } from 'mobile-ui/legacy/legacyPalette';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { Text } from 'mobile-ui/typography/Text';
import { type ComponentType, createElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Arrow } from './Arrow';
import { HomeSectionWrapperTestID as IDS } from './HomeSectionWrapperTestID';
import { WIDGET_MARGIN_BOTTOM, WIDGET_MARGIN_HORIZONTAL, WIDGET_MARGIN_TOP } from './widgetLayout';

interface IWidgetSectionProps {
  title?: string;
  /** Stands to the right of the title. */
  tag?: ReactElement | ComponentType;
  cover?: ImageSource;
  children?: ReactNode;
  /** The text of the row at the bottom of the box. */
  linkTitle?: string;
  onPress?: () => void;
  /** Also lets the children reach beyond the box, so that a horizontal list runs to the edges. */
  disableShadow?: boolean;
  /** The style of the box. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A box under a title. */
export function WidgetSection(props: IWidgetSectionProps) {
  const { title, tag, cover, children, linkTitle, onPress, disableShadow, style, testID = IDS.Wrapper } = props;
  return (
    <View style={styles.section} testID={testID}>
      <View style={styles.header}>
        {title ? (
          <Text.Body1 weight="700" height={unit(2.5)} color={WidgetColors.Heading} role="heading" testID={IDS.Title}>
            {title}
          </Text.Body1>
        ) : null}
        {tag ? <View style={styles.tag}>{isValidElement(tag) ? tag : createElement(tag)}</View> : null}
      </View>
      <View style={[styles.box, style, !disableShadow && getShadow(ShadowSize.M)]}>
        <MaybeTouchable
          condition={Boolean(onPress)}
          onPress={onPress}
          accessibilityLabel={title}
          testID={IDS.Touchable}
        >
          <View testID={IDS.Content}>
            {cover ? <VelmoriImage source={cover} resizeMode="cover" style={styles.cover} testID={IDS.Cover} /> : null}
            {children ? (
              <View style={[styles.children, disableShadow ? styles.beyond : styles.inset]} testID={IDS.ChildWrapper}>
                {children}
              </View>
            ) : null}
            {linkTitle ? (
              <View style={styles.link}>
                <Text.Subtitle3 color={BLACK} testID={IDS.LinkTitle}>
                  {linkTitle}
                </Text.Subtitle3>
                <Arrow testID={IDS.ArrowIcon} />
              </View>
            ) : null}
          </View>
        </MaybeTouchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginTop: WIDGET_MARGIN_TOP,
    marginBottom: WIDGET_MARGIN_BOTTOM,
    paddingHorizontal: WIDGET_MARGIN_HORIZONTAL,
  },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: unit(1) },
  tag: { flexShrink: 1, marginLeft: unit(1) },
  box: { borderRadius: unit(1), backgroundColor: WidgetColors.Ground },
  cover: { width: '100%', height: 106, borderTopLeftRadius: unit(1), borderTopRightRadius: unit(1) },
  children: { marginVertical: unit(1) },
  inset: { paddingHorizontal: unit(2.5) },
  beyond: { marginHorizontal: -unit(2.5) },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: unit(2) },
});
