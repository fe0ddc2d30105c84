import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { MyJourneyATs } from 'app/analytics/trackers/MyJourneyATs';
import whatsapp from 'app/assets/images/whatsapp.svg';
import { openUrgentCare } from 'app/components/sos/sosNavigation';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

/** Leads to urgent care. */
export function ContactRow() {
  const t = useTranslation('GUIDED_JOURNEY_SURVEY_RESULT');
  return (
    <View style={styles.contact}>
      <Touchable accessibilityLabel={t('CONTACT')} style={styles.row} onPress={callForHelp}>
        <Image source={whatsapp} style={styles.picture} />
        <Text.Subtitle3 style={styles.text}>{t('CONTACT')}</Text.Subtitle3>
      </Touchable>
    </View>
  );
}

function callForHelp(): void {
  MyJourneyATs.guidedJourneyResultWhatsappClick();
  openUrgentCare({ from: FROM_TYPE.MyJourneyCare });
}

const styles = StyleSheet.create({
  contact: {
    marginTop: unit(2),
    marginHorizontal: unit(2),
    paddingTop: unit(3),
    borderTopWidth: 1,
    borderColor: WidgetColors.Rule,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(1.5),
    padding: unit(1.5),
    borderWidth: 1,
    borderRadius: unit(1),
    borderColor: WidgetColors.Pending,
    backgroundColor: Color.White,
  },
  picture: { width: unit(3), height: unit(3) },
  text: { flex: 1 },
});
