import type { IFacts } from 'local-service/data/people';
import { PROJECT_ID } from 'local-service/identity/PROJECT_ID';
import type { ControlCommand, Fault, IFaultTarget, IHabits, IReceivedRequest } from './ControlCommand';

/** A path alone affects the next answer to it, by any method. */
type Target = string | IFaultTarget;

/** Steers a running local service, for tests. */
export class ControlClient {
  readonly url: string;

  constructor(url: string) {
    this.url = url;
  }

  /** Back to the seeded people and data, without faults, remote values or noted requests. */
  reset() {
    return this.send({ command: 'reset' });
  }

  fail(target: Target, status = 500, body?: object) {
    return this.addFault(target, { kind: 'fail', status, body });
  }

  delay(target: Target, ms: number) {
    return this.addFault(target, { kind: 'delay', ms });
  }

  hang(target: Target) {
    return this.addFault(target, { kind: 'hang' });
  }

  /** Answers 200 with broken JSON. */
  garble(target: Target) {
    return this.addFault(target, { kind: 'garble' });
  }

  /** Answers with `null` where a value is absent, and in these fields at any depth. Other faults still apply. */
  writeNull(target: Target, ...fields: string[]) {
    return this.addFault(target, { kind: 'writeNull', fields });
  }

  clearFaults() {
    return this.send({ command: 'clearFaults' });
  }

  /** Lets the service be as unkind as real servers may be, until the next reset. */
  setHabits(habits: Partial<IHabits>) {
    return this.send({ command: 'setHabits', habits });
  }

  /** Values that are not texts go out as their JSON. */
  setRemoteConfig(values: Record<string, unknown>) {
    return this.send({ command: 'setRemoteConfig', values });
  }

  moveClock(minutes: number) {
    return this.send({ command: 'moveClock', minutes });
  }

  /** An event of somebody's urgent-care call, such as "professional-entered-call". */
  pushQueueEvent({ email }: { email: string }, type: string) {
    return this.send({ command: 'pushQueueEvent', email, type });
  }

  dropBrokerConnections() {
    return this.send({ command: 'dropBrokerConnections' });
  }

  /** Returns the payload of the push that a real service would send about the message. */
  writeAsProfessional({ email }: { email: string }, professionalId: number, text: string) {
    return this.send<object>({ command: 'writeAsProfessional', email, professionalId, text });
  }

  setFacts({ email }: { email: string }, facts: Partial<IFacts>) {
    return this.send({ command: 'setFacts', email, facts });
  }

  /** What the service has received, oldest first. */
  requests(path?: string, method?: string) {
    return this.send<IReceivedRequest[]>({ command: 'readRequests', path, method });
  }

  /** The latest text-message code that is still unused. */
  async textMessageCode(): Promise<string> {
    const response = await fetch(`${this.url}/emulator/v1/projects/${PROJECT_ID}/verificationCodes`);
    const { verificationCodes }: { verificationCodes: { code: string }[] } = await response.json();
    const latest = verificationCodes.at(-1);
    if (!latest) throw new Error('No text message has been sent');
    return latest.code;
  }

  /** The link of the latest mail that is still unopened. */
  async mailedLink(): Promise<string> {
    const response = await fetch(`${this.url}/emulator/v1/projects/${PROJECT_ID}/oobCodes`);
    const { oobCodes }: { oobCodes: { oobLink: string }[] } = await response.json();
    const latest = oobCodes.at(-1);
    if (!latest) throw new Error('No mail has been sent');
    return latest.oobLink;
  }

  private addFault(target: Target, fault: Fault) {
    return this.send({ command: 'addFault', target: typeof target === 'string' ? { path: target } : target, fault });
  }

  private async send<T = unknown>(command: ControlCommand): Promise<T> {
    const response = await fetch(`${this.url}/_control`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(command),
    });
    if (!response.ok) throw new Error(`The service refused "${command.command}": ${await response.text()}`);
    return response.json();
  }
}
