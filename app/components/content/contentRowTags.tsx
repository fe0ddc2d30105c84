import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export const OMVI_WORDMARK =
  'M10 2.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15M26 17.5v-9a6 6 0 0 1 12 0v9-9a6 6 0 0 1 12 0v9M58 2.5l8 15 8-15M83 2.5v15';

function ContentRowTagOmvi() {
  return (
    <View role="img" aria-label={I18n.t('CONTENT.OMVI_TAG')} style={styles.pill}>
      <Svg viewBox="0 0 87 20" width={unit(8.3)} height={unit(8.3) / 4.35}>
        <Path
          d={OMVI_WORDMARK}
          fill="none"
          stroke={Color.White}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

/** What stands beside the title of a row of contents, by the row's tag. */
export const contentRowTags: Record<string, ComponentType | undefined> = { omvi: ContentRowTagOmvi };

const styles = StyleSheet.create({
  pill: {
    paddingVertical: unit(0.65),
    paddingHorizontal: unit(1.2),
    borderRadius: unit(3),
    backgroundColor: defaultTheme().text.dark,
  },
});
