import { Environment } from 'app/config/environment/Environment';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { ReceptionResponses } from './normalizeResponses';

export interface ReceptionReason {
  id: Identifier;
  /** Also the value that goes into the answers. */
  title: string;
  description?: string;
}

interface ReceptionSubmission extends ReceptionResponses {
  professionalId?: Identifier;
  appointmentId?: Identifier;
  profileId?: Identifier;
}

interface SessionCountReply {
  data?: { count?: number };
}

const ENDPOINT_VERSION = 'v1';

const api = new ApiService(Environment.SERVICES_API);

/** An empty reply gives nothing. */
const get = async <Reply>(...segments: Identifier[]) =>
  VelmoriApiAdapter.get<Reply | undefined>({ path: api.getPath(segments), headers: await userHeaders() });

const normalizeCheckTherapyStep = (reply?: SessionCountReply) => ({
  alreadyHadTherapyAtVelmori: (reply?.data?.count ?? 0) > 0,
});

/** The questions that a person answers for the professional before a booked session. */
export const ReceptionService = {
  canAnswer: (appointmentId: Identifier) =>
    get<{ canRegisterTriage?: boolean }>('chart', 'triage', 'appointment', appointmentId, 'can-answer'),

  loadReasons: () => get<{ data: ReceptionReason[] }>('chart', 'triage', 'reason'),

  checkTherapyStep: () =>
    get<SessionCountReply>('customer', ENDPOINT_VERSION, 'appointment', 'amountOfSessionsRealized').then(
      normalizeCheckTherapyStep,
    ),

  async sendResponses(responses: ReceptionSubmission): Promise<void> {
    await VelmoriApiAdapter.post({
      path: api.getPath(['chart', 'triage']),
      data: { ...responses, source: 'mobile-app' },
      headers: await userHeaders(),
    });
  },
};
