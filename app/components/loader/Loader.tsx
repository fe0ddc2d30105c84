import { I18n } from 'app/config/translations/I18n';
import { useBackKey } from 'app/hooks/useBackKey';
import { Color } from 'mobile-ui/colors/Color';
import { BLACK } from 'mobile-ui/legacy/legacyPalette';
import { Veil } from 'mobile-ui/loading/Veil';
import { Portal } from 'mobile-ui/portal/Portal';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** A spinner that takes every touch and the back key. No `Modal`, since iOS would show that behind an open sheet. */
export function Loader({ animating }: { animating: boolean }) {
  useBackKey(() => true, animating);
  if (!animating) return null;

  return (
    <Portal>
      <Veil style={styles.veil} testID="Loader">
        <View style={styles.box}>
          <ActivityIndicator size="large" color={Color.Primary} aria-label={I18n.t('UTILS.LOADING')} />
        </View>
      </Veil>
    </Portal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: Color.hexToRGBA(BLACK, 0.25) },
  box: {
    width: 100,
    height: 100,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.White,
  },
});
