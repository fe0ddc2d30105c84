import { ApiService } from 'app/services/ApiService';
import { hasId } from 'app/services/hasId';
import type { Identifier } from 'app/services/Identifier';
import { listIn } from 'app/services/listIn';
import { readList } from 'app/services/readList';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { withoutNulls } from 'app/services/withoutNulls';
import { isRecord } from 'app/utils/isRecord';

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

function toPermissions(reply: unknown): DataSharingPermissions {
  const { hasPermission } = isRecord(reply) ? reply : {};
  return {
    hasPermission: typeof hasPermission === 'boolean' ? hasPermission : null,
    sharedPermissions: readList(listIn(reply, 'sharedPermissions'), toKind, 'permissions'),
  };
}

/** A kind without a name is kept, so that a person who chooses to share nothing withdraws it too. */
function toKind(record: unknown): SharedPermission | undefined {
  const { permission, hasPermission } = isRecord(record) ? withoutNulls(record) : {};
  if (!hasId(permission)) return undefined;
  return {
    permission: { name: '', ...permission } as SharedPermission['permission'],
    hasPermission: hasPermission === true,
  };
}
