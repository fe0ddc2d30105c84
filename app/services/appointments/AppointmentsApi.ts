import { Environment } from 'app/config/environment/Environment';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import { DefaultFlagsAppointmentsFilter } from 'app/config/tables/DefaultFlagsAppointmentsFilter';
import { locale } from 'app/platform/locale';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';
import type { Appointment, AppointmentNextStep, AppointmentPage } from './Appointment';
import { announceCancellation } from './cancellations';
import { readAppointment, readAppointmentPage, readNextStep } from './readAppointments';

export interface NewAppointment {
  professionalData: { id: Identifier; userSubscription?: { noShowPrice?: number | boolean | null } | null };
  /** A session that starts at once, and so has no `startDate`. */
  rightNow?: boolean;
  startDate?: Dayjs | string;
  from?: string;
  /** The phone's time zone when absent. */
  tmz?: string;
}

export interface CancellationBody {
  origin?: string;
  /** Has the server apply its rules for late cancellations and refunds. */
  withBusinessConfig?: boolean;
}

type Filters = Record<string, string | number | boolean | readonly string[] | undefined>;

/** The lists of past and of coming sessions overlap by an hour before and after now: a session under way is in both. */
const OVERLAP_MINUTES = 60;
const BY_PROFESSIONAL_QUERY =
  'status=paid,invite,new,reserved,reschedule,reschedule_request' +
  '&includeReschedule=true&includeCompensation=false&includePermissions=true';

const api = new ApiService(Environment.APP_URL_API, 'appointments');

export const AppointmentsApi = {
  async createAppointment({ rightNow = false, ...booking }: NewAppointment): Promise<Pick<Appointment, 'id'>> {
    const data = {
      type: 'new',
      professionalOnline: rightNow || undefined,
      professionalId: booking.professionalData.id,
      noShowPrice: booking.professionalData.userSubscription?.noShowPrice,
      startDate: processStartDate(rightNow, booking.startDate),
      timezone: booking.tmz || locale.timeZone(),
      from: booking.from || undefined,
    };
    return VelmoriApiAdapter.post(await signed(`${api.getPath()}/`, data));
  },

  async cancelAppointment(id: Identifier, body: CancellationBody = {}): Promise<void> {
    const send = async () => VelmoriApiAdapter.deleteWithNoResponseContent(await signed(api.getPath([id]), body));
    await announceCancellation(id, send());
  },

  async rescheduleAppointment(newStart: Dayjs, id: Identifier): Promise<void> {
    const data = { startDate: newStart.toISOString(), timeZone: locale.timeZone() };
    await VelmoriApiAdapter.post(await signed(api.getPath([id, 'createReschedule']), data));
  },

  /** Rejects the new time that the professional has proposed. */
  async cancelReschedule(id: Identifier): Promise<void> {
    await VelmoriApiAdapter.put(await signed(api.getPath([id, 'cancelReschedule'])));
  },

  /** Accepts the new time that the professional has proposed. */
  async confirmReschedule(id: Identifier): Promise<void> {
    await VelmoriApiAdapter.put(await signed(api.getPath([id, 'confirmReschedule'])));
  },

  /** Moves an invitation to another time. It is accepted only by paying. */
  async confirmRescheduleInvitation(id: Identifier, newStartDate: Dayjs): Promise<void> {
    const data = { newStartDate: newStartDate.toISOString() };
    await VelmoriApiAdapter.put(await signed(api.getPath([id, 'updateSessionInvite']), data));
  },

  async cancelInvitation(id: Identifier): Promise<void> {
    const send = async () => VelmoriApiAdapter.put(await signed(api.getPath([id, 'cancelInvitation'])));
    await announceCancellation(id, send());
  },

  findAppointments({ statuses, limit }: { statuses?: readonly AppointmentStatus[]; limit?: number }) {
    return findPage({ status: statuses, limit });
  },

  getNextAppointments(limit?: number) {
    const minStartDate = dayjs().subtract(OVERLAP_MINUTES, 'minute').toISOString();
    return findPage({ status: ['new', 'invite', 'reschedule', 'reserved'], minStartDate, limit });
  },

  getAppointmentsHistory(limit?: number) {
    return findPage({ status: 'paid', maxStartDate: dayjs().add(OVERLAP_MINUTES, 'minute').toISOString(), limit });
  },

  async getByProfessional(professionalId: Identifier): Promise<AppointmentPage> {
    return readAppointmentPage(await get(`${api.getPath({ doctorIds: professionalId })}&${BY_PROFESSIONAL_QUERY}`));
  },

  /** The professionals with whom the user has had sessions. */
  async getAllByUserId(sort: string): Promise<unknown> {
    return get(api.getPath(['professionals'], { sort }));
  },

  async getById(id: Identifier): Promise<Appointment> {
    return readAppointment(await get(api.getPath([id])));
  },

  async nextStep(id: Identifier): Promise<AppointmentNextStep> {
    return readNextStep(await get(api.getPath(['nextStep', id])));
  },

  /** Refused unless the call may begin now. The answer can name the video server to use. */
  async validateStart(id: Identifier): Promise<{ jitsiDomain?: string } | undefined> {
    return VelmoriApiAdapter.patch(await signed(api.getPath([id, 'validateStart'])));
  },

  async generateReceipt(id: Identifier): Promise<void> {
    await VelmoriApiAdapter.post(await signed(api.getPath([id, 'generateReceipt'])));
  },

  async generateDeclaration(id: Identifier): Promise<void> {
    await VelmoriApiAdapter.post(await signed(api.getPath([id, 'generateMedicalDeclaration'])));
  },
};

async function signed(path: string, data?: object) {
  return { path, data, headers: await userHeaders() };
}

async function get<Reply>(path: string): Promise<Reply> {
  return VelmoriApiAdapter.get(await signed(path));
}

async function findPage(filters: Filters): Promise<AppointmentPage> {
  return readAppointmentPage(await get(`${api.getPath()}/?${parseAppointmentsQueryString(filters)}`));
}

function processStartDate(rightNow: boolean, startDate: NewAppointment['startDate']): string | undefined {
  return rightNow || !startDate ? undefined : dayjs(startDate).toISOString();
}

function getFlagsAppointmentsFilter(): Filters {
  return getRemoteConfigValue(RemoteConfigKeys.FlagsAppointmentFilterRequests) || DefaultFlagsAppointmentsFilter;
}

/** This server wants a list under one name, its values joined by bare commas. */
function parseAppointmentsQueryString(filters: Filters): string {
  const query = { ...getFlagsAppointmentsFilter(), ...filters };
  const encode = (value: Filters[string]) => [value ?? []].flat().map(encodeURIComponent).join(',');
  return Object.keys(query)
    .sort()
    .filter((name) => encode(query[name]) !== '')
    .map((name) => `${encodeURIComponent(name)}=${encode(query[name])}`)
    .join('&');
}
