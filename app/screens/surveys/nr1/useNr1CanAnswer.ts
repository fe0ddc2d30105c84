import { useNavigation } from '@react-navigation/native';
import { useRequest } from 'app/components/requests/useRequest';
import { goBackOrHome } from 'app/navigation/leaveToHome';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { type NR1Availability, NR1Service } from 'app/services/surveys/NR1Service';
import { useEffect, useEffectEvent } from 'react';

/** Asks whether the survey is open to the user. If not, the screen goes on loading until it has closed. */
export function useNr1CanAnswer() {
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const request = useRequest(fetchAvailability, [], { scope: 'useNr1CanAnswer' });
  const data = request.data?.canAnswer ? request.data : undefined;
  const isRefused = !request.isLoading && !request.error && !data;

  const turnAway = useEffectEvent(() => whenInFront(() => goBackOrHome(navigation)));
  useEffect(() => {
    if (isRefused) turnAway();
  }, [isRefused]);

  return {
    data,
    loading: request.isLoading || isRefused,
    error: Boolean(request.error),
    companyIds: data?.companyIds?.join(','),
    getCanAnswer: request.reload,
  };
}

async function fetchAvailability(signal: AbortSignal): Promise<NR1Availability> {
  const reply: Partial<NR1Availability> | null = await NR1Service.getCanAnswer(signal);
  if (typeof reply?.canAnswer !== 'boolean') throw new Error('The server did not say whether the survey is open');
  return { ...reply, canAnswer: reply.canAnswer };
}
