import { useNavigation } from '@react-navigation/native';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import type { SurveyConfig } from 'app/config/tables/SurveyConfig';
import { goBackOrHome } from 'app/navigation/leaveToHome';
import { useEffect, useEffectEvent } from 'react';

/** For a screen that is built round one entry of the remote survey map. `onSeen` runs once there is a form to show. */
export function useSurveyForm(surveyId: string, onSeen: () => void) {
  const navigation = useNavigation();
  const { value: surveys, loading: isLoading } = useRemoteConfig(RemoteConfigKeys.Surveys, null, false);
  const survey: SurveyConfig | undefined = surveys[surveyId];
  const isForm = !isLoading && survey?.type === 'typeform';

  const reportSeen = useEffectEvent(() => onSeen());
  useEffect(() => {
    if (isForm) reportSeen();
  }, [isForm]);

  // A form may redirect after its submission, when the result is in front already.
  function leave() {
    if (navigation.isFocused()) goBackOrHome(navigation);
  }

  return { survey, isLoading, isForm, leave };
}
