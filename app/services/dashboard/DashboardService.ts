import type { CachePolicy, HttpResponse } from 'app/services/sdk/HttpRequest';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import { isDashboardReply } from './DashboardLayout';
import { DashboardVersionState } from './DashboardVersionState';

interface DashboardParams {
  order?: readonly unknown[];
  template?: string;
  /** The id of a draft, to see it in place of the published home. */
  version?: string | number;
}

export interface DashboardDraft {
  id: string | number;
  name: string;
  createdBy: string;
}

class DashboardServiceImpl extends VelmoriBaseService {
  private get baseUrl(): string {
    return `${this.getOptions().serviceUrl}/dashboard/v1`;
  }

  /** `data` is the layout as the server sent it; the dashboard's slice normalises it. */
  getDashboard(params: DashboardParams, cachePolicy?: CachePolicy, signal?: AbortSignal): Promise<HttpResponse> {
    // When the phone caches the reply, the server must not answer from a cache of its own.
    const clearCache = cachePolicy !== undefined && cachePolicy.policy !== 'none';
    return this.httpService.get(`${this.baseUrl}/dashboard`, {
      params: { ...params, clearCache },
      authMethod: 'firebase',
      cachePolicy,
      fits: isDashboardReply,
      signal,
    });
  }

  async getDrafts(signal?: AbortSignal): Promise<{ data: DashboardDraft[] }> {
    const { data } = await this.httpService.get<{ data: DashboardDraft[] }>(`${this.baseUrl}/versions`, {
      params: {
        filter: JSON.stringify({ state: DashboardVersionState.Draft }),
        order: JSON.stringify({ createdAt: 'ASC' }),
      },
      authMethod: 'firebase',
      signal,
    });
    return data;
  }
}

export const DashboardService = new DashboardServiceImpl();
