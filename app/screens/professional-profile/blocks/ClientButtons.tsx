import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import type { IProfilePartProps } from '../IProfilePartProps';
import { ProfessionalPlanButton } from '../plan/ProfessionalPlanButton';
import { ChatButtonProfessional } from './ChatButtonProfessional';
import type { useClientOffers } from './useClientOffers';

interface IClientButtonsProps extends IProfilePartProps {
  offers: ReturnType<typeof useClientOffers>;
}

/** A monthly plan, and the chat. */
export function ClientButtons({ offers, testID, ...part }: IClientButtonsProps) {
  return (
    <View style={styles.buttons}>
      {offers?.hasPlan && <ProfessionalPlanButton {...part} testID={`${testID}-professional-plan-button`} />}
      {offers?.hasChat && <ChatButtonProfessional {...part} testID={`${testID}-professional-chat-button`} />}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: unit(1), paddingHorizontal: unit(2) } });
