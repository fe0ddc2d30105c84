import { createState } from './createState';
import { DEMO_PASSWORD } from './data/DEMO_PASSWORD';
import type { IAccount } from './data/people';
import type { IdentityAdmin } from './identity/IdentityAdmin';

/** What every route works with. Read `state` anew for each request: a reset replaces it. */
export class Service {
  state = createState(new Date());
  readonly identity: IdentityAdmin;

  constructor(identity: IdentityAdmin) {
    this.identity = identity;
  }

  now(): Date {
    return new Date(Date.now() + this.state.clockOffsetMs);
  }

  nextId(): number {
    return ++this.state.lastId;
  }

  findAccountById(userId: string | undefined): IAccount | undefined {
    return this.state.accounts.find((account) => account.userId === userId);
  }

  findAccountByEmail(email: string): IAccount | undefined {
    return this.state.accounts.find(({ profile }) => profile.email === email.trim().toLowerCase());
  }

  async reset(): Promise<void> {
    this.state = createState(new Date());
    await this.identity.replaceUsers(this.state.accounts, DEMO_PASSWORD);
  }
}
