import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import type { IProfilePartProps } from '../IProfilePartProps';
import { ProfessionalPlanButton } from '../plan/ProfessionalPlanButton';
import { ChatButtonProfessional } from './ChatButtonProfessional';
import { useClientOffers } from './useClientOffers';

/** What clients of this professional may press: a monthly plan, and the chat. */
export function ClientButtons({ testID, ...part }: IProfilePartProps) {
  const offers = useClientOffers(part.professional);
  return (
    <View style={styles.buttons}>
      {offers.hasPlan && <ProfessionalPlanButton {...part} testID={`${testID}-professional-plan-button`} />}
      {offers.hasChat && <ChatButtonProfessional {...part} testID={`${testID}-professional-chat-button`} />}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: unit(1), paddingHorizontal: unit(2) } });
