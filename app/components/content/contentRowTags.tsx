import { OmviWordmark } from 'app/components/omvi/OmviWordmark';
import { I18n } from 'app/config/translations/I18n';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

function ContentRowTagOmvi() {
  return (
    <View role="img" aria-label={I18n.t('CONTENT.OMVI_TAG')} style={styles.pill}>
      <OmviWordmark width={unit(8.3)} height={unit(8.3) / 4.35} />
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
