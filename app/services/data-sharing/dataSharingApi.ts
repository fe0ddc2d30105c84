import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';

/** One kind of record, and whether the professional may see it. */
export interface SharedPermission {
  permission: { id: Identifier; name: string; description?: string };
  hasPermission: boolean;
}

export interface DataSharingPermissions {
  /** Whether anything is shared. Null while the user has never answered. */
  hasPermission: boolean | null;
  sharedPermissions: SharedPermission[];
}

const api = new ApiService(undefined, 'profile/sharedPermission');

export const dataSharingApi = {
  async getPermissionsByProfessional(professionalId: Identifier): Promise<DataSharingPermissions> {
    const path = api.getPath([professionalId]);
    return toPermissions(await VelmoriApiAdapter.get({ path, headers: await userHeaders() }));
  },

  /** The server works out the general permission from the kinds. */
  async updatePermissionsByProfessional(
    professionalId: Identifier,
    kinds: SharedPermission[],
  ): Promise<DataSharingPermissions> {
    const sharedPermissions = kinds.map(({ permission, hasPermission }) => ({
      contentSharePermissionId: permission.id,
      hasPermission,
    }));
    const request = { path: api.getPath([professionalId]), data: { sharedPermissions }, headers: await userHeaders() };
    return toPermissions(await VelmoriApiAdapter.put(request));
  },
};

function toPermissions(reply: Partial<DataSharingPermissions> | undefined): DataSharingPermissions {
  if (!Array.isArray(reply?.sharedPermissions)) throw new Error('The reply holds no permissions');
  return { hasPermission: reply.hasPermission ?? null, sharedPermissions: reply.sharedPermissions };
}
