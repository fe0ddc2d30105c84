import { shouldShowChatButton } from 'app/config/tables/shouldShowChatButton';
import { accountSelector, allPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import type { IProfilePartProps } from '../IProfilePartProps';
import { ProfessionalPlanButton } from '../plan/ProfessionalPlanButton';
import { shouldShowPlanButton } from '../rules/planOffer';
import { ChatButtonProfessional } from './ChatButtonProfessional';
import { Waiting } from './Waiting';

/** What is offered to somebody who has booked this professional before: a monthly plan, and the chat. */
export function ClientButtons({ testID, ...part }: IProfilePartProps) {
  const { professional } = part;
  const { session, subscriptions, corporateSubscriptions } = useAppSelector(accountSelector);
  const plans = useAppSelector(allPlansSelector);
  const { items: appointments, isLoading } = useAppSelector((state) => state.appointments);
  if (isLoading || subscriptions.isLoading || corporateSubscriptions.isLoading) return <Waiting />;

  const isClient = appointments?.some(({ professionalId }) => professionalId === professional.id);
  return (
    <View style={styles.buttons}>
      {isClient && shouldShowPlanButton(professional, plans, session.data !== undefined) && (
        <ProfessionalPlanButton {...part} testID={`${testID}-professional-plan-button`} />
      )}
      {shouldShowChatButton(appointments, professional.id) && (
        <ChatButtonProfessional {...part} testID={`${testID}-professional-chat-button`} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: unit(1), paddingHorizontal: unit(2) } });
