import { network } from 'app/platform/network';
import { VelmoriBaseService } from 'app/services/sdk/VelmoriBaseService';
import { isRecord } from 'app/utils/isRecord';
import type { SOSProviderConfig, SOSQueueRegistration, SOSService } from './SOSService';

export class SOSServiceImpl extends VelmoriBaseService implements SOSService {
  async getProvider(): Promise<SOSProviderConfig> {
    const { data } = await this.httpService.get(`${this.baseUrl}/incident/version`, { authMethod: 'firebase' });
    return normalizeIncidentVersionResponse(data);
  }

  async addToQueue(): Promise<SOSQueueRegistration> {
    const options = { authMethod: 'firebase', data: { ip: await getIpAddress() } } as const;
    const { data } = await this.httpService.post(`${this.baseUrl}/v2/incident/register`, options);
    return normalizeIncidentRegisterResponse(data);
  }

  private get baseUrl(): string {
    return `${this.getOptions().serviceUrl}/customer`;
  }
}

/** Nobody is kept from help because the phone cannot tell its address. */
function getIpAddress(): Promise<string | null> {
  return network.fetch().then(
    ({ ipAddress }) => ipAddress ?? null,
    () => null,
  );
}

function normalizeIncidentVersionResponse(reply: unknown): SOSProviderConfig {
  if (!isRecord(reply) || typeof reply.provider !== 'string')
    throw new Error('The answer names no urgent-care provider');
  return { provider: reply.provider, alreadyInCall: reply.alreadyInCall === true };
}

function normalizeIncidentRegisterResponse(reply: unknown): SOSQueueRegistration {
  const { embeddedLink, credentials } = isRecord(reply) ? reply : {};
  if (typeof embeddedLink !== 'string' || !isRecord(credentials)) throw new Error('The registration has no call page');
  const text = (name: string) => String(credentials[name] ?? '');
  return {
    embeddedLink,
    credentials: {
      server: text('server'),
      login: text('login'),
      password: text('password'),
      virtualHost: text('virtualHost'),
      topic: text('topic'),
    },
  };
}
