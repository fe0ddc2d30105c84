import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRequest } from 'app/components/requests/useRequest';
import { leaveToHome } from 'app/navigation/leaveToHome';
import { NR1Service } from 'app/services/surveys/NR1Service';
import { useEffect } from 'react';

/** Asks whether the survey is open to the user. If not, the screen goes on loading until it has closed. */
export function useNr1CanAnswer() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const request = useRequest((signal) => NR1Service.getCanAnswer(signal), [], { scope: 'useNr1CanAnswer' });
  const data = request.data?.canAnswer === true ? request.data : undefined;
  const isRefused = !request.isLoading && !request.error && !data;

  useEffect(() => {
    if (!isRefused || !isFocused) return;
    if (navigation.canGoBack()) navigation.goBack();
    else leaveToHome();
  }, [isRefused, isFocused, navigation]);

  return {
    data,
    loading: request.isLoading || isRefused,
    error: Boolean(request.error),
    companyIds: data?.companyIds?.join(','),
    getCanAnswer: request.reload,
  };
}
