import { EventsAnalytics } from 'app/analytics/EventsAnalytics';
import { useInternetRequired } from 'app/components/connectivity/useInternetRequired';
import { useRequest } from 'app/components/requests/useRequest';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { NavigationService } from 'app/navigation/NavigationService';
import { EXERCISE_RESULT } from 'app/navigation/routes/content';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { random } from 'app/platform/random';
import { ExerciseContentAT } from 'app/screens/content/contentTrackers';
import { contentApi } from 'app/services/content/contentApi';
import { fetchExerciseScript } from 'app/services/content/exerciseScript';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { useRef, useState } from 'react';

/** One run of an exercise or a test: starts it, tells whether it is a chat or a form, and finishes or closes it. */
export function useExercise(content: LibraryContent, trackerParams: TrackerParams) {
  const { id, type } = content;
  const trackers = type === 'exercise' || type === 'test' ? ExerciseContentAT[type] : undefined;
  const payload = { contentId: id, content, ...trackerParams };
  const [isInChatVariant] = useState(
    () => getRemoteConfigValue(RemoteConfigKeys.ABTestId) === Environment.AB_KEY_TYPEFORM_CHAT,
  );
  const hasEnded = useRef(false);
  const whenInFront = useWhenInFront();

  function reportCompletion(percentage: number) {
    contentApi.trackCompletion(id, percentage).catch((error) => LoggerService.debug('Completion not reported', error));
  }

  const start = useInternetRequired(async () => {
    trackers?.open(payload);
    reportCompletion(1);
    const script = type === 'exercise' ? await findScript(id) : undefined;
    const { profileId } = await VelmoriApiAdapter.getProfileDataFromToken();
    if (profileId === undefined) throw new Error('The profile token names no profile');
    return { script, profileId: String(profileId), interactionId: random.uuid() };
  });
  const { data: run, isLoading, reload } = useRequest(async () => start(), [], { scope: 'useExercise' });

  /** True only for the first call: a second press would also close the screen beneath. */
  function end(): boolean {
    const isFirst = !hasEnded.current;
    hasEnded.current = true;
    return isFirst;
  }

  /** Called only once the form's server has answered, when another screen may be in front. */
  function finish() {
    if (!run || (type === 'exercise' ? !end() : hasEnded.current)) return;
    if (type === 'exercise') {
      if (run.script) EventsAnalytics.trackEvent('ab_test_content_bot_end');
      whenInFront(NavigationService.goBack);
    } else {
      const { interactionId } = run;
      whenInFront(() => NavigationService.navigate(EXERCISE_RESULT, { content, interactionId }));
    }
    reportCompletion(100);
    trackers?.end(payload);
  }

  function close() {
    if (!end()) return;
    trackers?.close(payload);
    NavigationService.goBack();
  }

  return { run, chatScript: isInChatVariant ? run?.script : undefined, isLoading, retry: reload, finish, close };
}

/** Most exercises have no script, so a failure is no fault. */
async function findScript(contentId: LibraryContent['id']) {
  try {
    const script = await fetchExerciseScript(contentId);
    EventsAnalytics.trackEvent('ab_test_content_bot_start');
    return script;
  } catch {
    return undefined;
  }
}
