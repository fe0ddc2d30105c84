import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { I18n } from 'app/config/translations/I18n';
import { PendingBlockSearch } from 'app/store/account/search-block/PendingBlockSearch';

export interface SearchBlockMessage {
  text: string;
  /** Absent where there is nothing to do about it. */
  buttonText?: string;
}

/** Why no professional can be chosen, and the way out. */
export function messageFromSearchBlockType(type?: string | null): SearchBlockMessage {
  switch (type) {
    case PendingBlockSearch.PaymentOnlyWithSubActivation:
      return { text: I18n.t('SEARCH.NO_RESULTS_PENDING_ACTIVATION_PLAN'), buttonText: I18n.t('SEARCH.ACTIVE_PLAN') };
    case PendingBlockSearch.CoordinatedCarePendentScreening:
      return { text: I18n.t('SEARCH.NO_RESULTS_SCREENING_COORDINATED_CARE'), buttonText: I18n.t('SEARCH.REPLAY') };
    case PendingBlockSearch.CoordinatedCareSearchBlocked: {
      const configured = getRemoteConfigValue(RemoteConfigKeys.SearchTextCoordinatedCareWithoutSession);
      return {
        text: configured || I18n.t('SEARCH.NO_RESULTS_SEARCH_BLOCKED'),
        buttonText: I18n.t('SEARCH.ACCESS_WHATSAPP'),
      };
    }
    default:
      return { text: I18n.t('SEARCH.NO_RESULTS') };
  }
}
