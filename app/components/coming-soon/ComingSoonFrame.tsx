import { I18n } from 'app/config/translations/I18n';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface IComingSoonFrameProps {
  title: string;
  subtitle?: string;
  /** Without it there is no back button. */
  onBack?: () => void;
  /** Stands at the right end of the header. */
  headerAction?: ReactNode;
  children: ReactNode;
}

/** The header and scrolling body of every screen whose feature is still to come. */
export function ComingSoonFrame({ title, subtitle, onBack, headerAction, children }: IComingSoonFrameProps) {
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <View style={[styles.header, { paddingTop: insets.top + unit(2) }]}>
        {onBack && (
          <Touchable style={styles.back} behavior="opacity" accessibilityLabel={I18n.t('UTILS.BACK')} onPress={onBack}>
            <Icon name={IconName.LumoArrowLeft} size={unit(3)} color={Color.White} />
          </Touchable>
        )}
        <View style={styles.titles}>
          <Text.Headline3 role="heading" color={Color.White} numberOfLines={2}>
            {title}
          </Text.Headline3>
          {subtitle ? (
            <Text.Body2 color={Color.White} numberOfLines={2}>
              {subtitle}
            </Text.Body2>
          ) : null}
        </View>
        {headerAction}
      </View>
      <ScrollView contentContainerStyle={[styles.body, { paddingBottom: insets.bottom + unit(2) }]}>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Background[100] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(0.5),
    padding: unit(2),
    backgroundColor: Color.Primary,
  },
  back: {
    width: unit(6),
    height: unit(6),
    marginLeft: unit(-1.5),
    alignItems: 'center',
    justifyContent: 'center',
    outlineColor: Color.White,
  },
  titles: { flex: 1, minHeight: unit(6), justifyContent: 'center', gap: unit(0.5) },
  body: { flexGrow: 1, gap: unit(1), padding: unit(2) },
});
