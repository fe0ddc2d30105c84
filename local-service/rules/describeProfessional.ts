import type { Subscription } from 'app/services/account/Subscription';
import type { Professional } from 'app/services/professionals/Professional';
import type { IProfessionalRecord } from 'local-service/data/professionals';
import { priceOfSession } from './priceOfSession';

/** The professional as the app receives them, priced by the subscription's plan. */
export function describeProfessional(record: IProfessionalRecord, subscription?: Subscription): Professional {
  const { weeklyHours, office, gender, ethnicity, age, hair, ...publicFacts } = record;
  return { ...publicFacts, userSubscription: priceOfSession(record, subscription).terms };
}
