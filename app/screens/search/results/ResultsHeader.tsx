import lgbtFlag from 'app/assets/images/lgbt-flag.svg';
import { timeZoneLabel } from 'app/components/booking/timeZoneLabel';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import { filterTotal, MAX_TOTAL } from 'app/screens/search/filterTotal';
import { useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import { LGBT_TAG } from 'app/services/professionals/hasLgbtTag';
import { inZone } from 'app/utils/dates';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon, type IconProps } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

export function ResultsHeader() {
  const t = useTranslation('SEARCH');
  const { state, filters, data, total, totalOnline, isLoading } = useSearchProfessional();
  const offersLgbtFilter = useRemoteConfig(RemoteConfigKeys.EnableLgbtSearchFilter);
  // Until a search has its answer, the totals belong to the search before.
  const hasTotals = data.length > 0 || !isLoading;
  return (
    <View style={styles.header}>
      <View style={[styles.facts, !hasTotals && styles.zoneAlone]}>
        {hasTotals && <Fact name={IconName.ProfileFilled} size={12} text={filterTotal(total, MAX_TOTAL + 1)} />}
        {hasTotals && (
          <Fact
            name={IconName.Circle}
            size={8}
            color={Color.Semantic.Success}
            text={t('TOTAL_ONLINE', { total: totalOnline })}
          />
        )}
        <Fact
          name={IconName.Location}
          size={13}
          text={timeZoneLabel(state.timezoneId, inZone(state.date, state.timezoneId).utcOffset())}
        />
      </View>
      {offersLgbtFilter && filters.typeTags.includes(LGBT_TAG) ? (
        <View style={styles.fact}>
          <Image source={lgbtFlag} style={styles.flag} />
          <Text.Body2 style={styles.banner}>{t('LGBT_FILTER_BANNER')}</Text.Body2>
        </View>
      ) : null}
    </View>
  );
}

function Fact({ text, ...icon }: IconProps & { text: string }) {
  return (
    <View style={styles.fact}>
      <Icon color={Color.Text.MediumGray} {...icon} />
      <Text.Body3 color={Color.Text.MediumGray}>{text}</Text.Body3>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { padding: unit(2), gap: unit(2) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: unit(1) },
  zoneAlone: { justifyContent: 'flex-end' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: unit(0.5) },
  flag: { width: unit(2.3), height: unit(2.3) },
  banner: { flex: 1, marginLeft: unit(0.5) },
});
