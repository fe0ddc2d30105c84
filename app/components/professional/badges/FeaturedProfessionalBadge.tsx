import { SearchProfessionalsAT } from 'app/analytics/trackers/SearchProfessionalsAT';
import { SearchResultScreenTestIDs } from 'app/components/professional/SearchTestIDs';
import type { Identifier } from 'app/services/Identifier';
import type { FeaturedProfessional } from 'app/services/professionals/FeaturedProfessional';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { normalizeFeaturedProfessional } from './normalizeFeaturedProfessional';

interface IFeaturedProfessionalBadgeProps {
  /** One entry of the professional's `featuredProfessional`. */
  data: FeaturedProfessional;
  professionalId: Identifier;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function FeaturedProfessionalBadge(props: IFeaturedProfessionalBadgeProps) {
  const { data, professionalId, style, testID = SearchResultScreenTestIDs.FeaturedProfessionalBadge } = props;
  const badge = normalizeFeaturedProfessional(data);

  const content = JSON.stringify(data);
  const report = useEffectEvent(() =>
    SearchProfessionalsAT.featuredDisplay({ ...badge?.trackerPayload, professionalId }),
  );
  useEffect(() => report(), [professionalId, content]);

  if (!badge) return null;
  const { color, ...strip } = badge.style;
  return (
    <View style={[styles.strip, strip, style]} testID={testID}>
      <badge.icon />
      <View style={styles.texts}>
        <Text.Body2 weight="600" color={color}>
          {badge.copies.title}
        </Text.Body2>
        <Text.Body2 color={color}>{badge.copies.subtitle}</Text.Body2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit(1) },
  texts: { flexShrink: 1, gap: unit(0.5) },
});
