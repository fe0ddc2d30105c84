import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import type { DashboardLayout } from 'app/services/dashboard/DashboardLayout';
import { DashboardService } from 'app/services/dashboard/DashboardService';
import type { Identifier } from 'app/services/Identifier';
import { withTimeLimit } from 'app/utils/withTimeLimit';
import { normalizeDashboardLayout } from './normalizeDashboardLayout';

const REMOTE_CONFIG_LIMIT_MS = 2000;
const FALLBACK_SETTINGS = { dashboardOrder: [], dashboardTemplate: undefined, dashboardCacheDuration: 300 };

export async function fetchDashboardLayout(clearCache: boolean, draft?: Identifier): Promise<DashboardLayout> {
  const { dashboardOrder, dashboardTemplate, dashboardCacheDuration } = await readSettings();
  const { data } = await DashboardService.getDashboard(
    { order: dashboardOrder, template: dashboardTemplate, version: draft },
    {
      policy: clearCache || draft !== undefined ? 'on-no-connection' : 'cached',
      maxAge: dashboardCacheDuration ?? FALLBACK_SETTINGS.dashboardCacheDuration,
    },
  );
  return normalizeDashboardLayout(data);
}

/** The home does not wait long for remote configuration. */
function readSettings() {
  const { DashboardOrder, DashboardTemplate, DashboardCacheDuration } = RemoteConfigKeys;
  const reading = getRemoteConfigValueAsync(DashboardOrder, DashboardTemplate, DashboardCacheDuration);
  return withTimeLimit(reading, REMOTE_CONFIG_LIMIT_MS).catch(() => FALLBACK_SETTINGS);
}
