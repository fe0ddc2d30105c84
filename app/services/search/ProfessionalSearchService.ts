import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import type { HttpRequestOptions } from 'app/services/sdk/HttpRequest';
import type { ProfessionalSearchArgs, SearchByReasonsArgs } from './searchQueries';
import { VelmoriProfessionalSearchServiceImplementation } from './VelmoriProfessionalSearchServiceImplementation';

/** Searches with the template that the remote configuration names, unless the caller brings one. */
class ProfessionalSearchServiceImpl extends VelmoriProfessionalSearchServiceImplementation {
  override async findProfessionals(args: ProfessionalSearchArgs, options?: HttpRequestOptions) {
    return super.findProfessionals(await this.withDefaultsParams(args), options);
  }

  override async findProfessionalsByReasons(args: SearchByReasonsArgs, options?: HttpRequestOptions) {
    return super.findProfessionalsByReasons(await this.withDefaultsParams(args), options);
  }

  async withDefaultsParams<Args extends { template?: string }>(args: Args): Promise<Args> {
    if (args.template) return args;
    return { ...args, template: await getRemoteConfigValueAsync(RemoteConfigKeys.ProfessionalSearchTemplate) };
  }
}

export const ProfessionalSearchService = new ProfessionalSearchServiceImpl();
