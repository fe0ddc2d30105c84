import { TriageRecommendsATs } from 'app/analytics/trackers/TriageRecommendsATs';
import { I18n } from 'app/config/translations/I18n';
import type { CONCIERGE_TRIAGE } from 'app/navigation/routes/concierge';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { ConversationScreen } from './ConversationScreen';
import { PellixAT } from './PellixAT';

/** The bot that asks a new user the first questions. Its messages follow each other almost without a pause. */
export function ConciergeModuleTriage() {
  const { flowId, from } = useRouteParams<typeof CONCIERGE_TRIAGE>();

  function reportFocus() {
    if (flowId && from) TriageRecommendsATs.preference.open({ from });
    PellixAT.triage.seen();
  }

  return (
    <ConversationScreen
      title={I18n.t('TRIAGE.NAV_TITLE_PELLIX')}
      pingBackUnitMs={10}
      onFocus={reportFocus}
      onBlur={PellixAT.triage.dismiss}
      onClose={PellixAT.triage.close}
    />
  );
}
