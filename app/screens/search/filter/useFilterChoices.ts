import { useRequest } from 'app/components/requests/useRequest';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { SupportedCountries } from 'app/config/tables/SupportedCountries';
import { useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import {
  accountPaymentOnlyWithSubscriptionSelector,
  companyPlansSelector,
  subscriptionSelector,
} from 'app/store/account/accountSelectors';
import {
  filterCorporateSubscriptionsActive,
  filterOwnSubscriptionsActive,
} from 'app/store/account/search-filter/filterSubscriptions';
import { getComplaints, getEthnicities, getLanguages, getSpecialties } from 'app/store/catalogs/catalogThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { TagTypes } from 'app/store/tags/TagTypes';
import { useEffect, useEffectEvent } from 'react';
import type { FilterChoices } from './filterSections';

/** Of the experiment's variants only the control changes anything: it hides the complaints. */
const reasonsFilterABKeys = {
  key: 'ab_test_reasons_filter',
  variants: { control: 'no_filter', A: 'full_filter_list', B: 'specific_filter_list' },
} as const;

async function loadLists(signal: AbortSignal) {
  const [{ categories }, { professionalTypes }] = await Promise.all([
    ProfessionalSearchService.findCategories(SupportedCountries.Brazil, { signal }),
    ProfessionalSearchService.findProfessionalTypes(SupportedCountries.Brazil, { signal }),
  ]);
  return { categories, professionalTypes };
}

/** Loads what the filter offers, ahead of the modal's first opening. An opening asks again for what has failed. */
export function useFilterChoices(): { choices: FilterChoices; isLoading: boolean } {
  const dispatch = useAppDispatch();
  const { filterModalVisibility, displayErrorOnFindProfessionals } = useSearchProfessional();
  const lists = useRequest(loadLists, [], { scope: 'search.filterLists' });
  const complaints = useAppSelector((state) => state.complaints);
  const specialties = useAppSelector((state) => state.specialties);
  const ethnicities = useAppSelector((state) => state.ethnicities);
  const languages = useAppSelector((state) => state.languages);
  const mainTopics = useAppSelector((state) => state.tags[TagTypes.MainTopic].data);
  const own = useAppSelector(subscriptionSelector).data;
  const corporate = useAppSelector(companyPlansSelector);
  const paymentOnlyWithSubscription = useAppSelector(accountPaymentOnlyWithSubscriptionSelector);
  const lgbtFilter = useRemoteConfig(RemoteConfigKeys.EnableLgbtSearchFilter);
  const reasonsTest = useRemoteConfig(RemoteConfigKeys.ReasonsFilterTest);

  const loadResources = useEffectEvent(() => {
    for (const load of [getSpecialties, getComplaints, getLanguages, getEthnicities]) void dispatch(load());
    if (lists.error) void lists.reload();
  });
  useEffect(() => loadResources(), []);
  useEffect(() => {
    if (filterModalVisibility.visible) loadResources();
  }, [filterModalVisibility.visible]);

  const tell = useEffectEvent(displayErrorOnFindProfessionals);
  useEffect(() => {
    if (lists.error) tell(lists.error);
  }, [lists.error]);

  return {
    isLoading: [lists, complaints, specialties, ethnicities, languages].some(({ isLoading }) => isLoading),
    choices: {
      plans: [...filterOwnSubscriptionsActive(own), ...filterCorporateSubscriptionsActive(corporate)],
      paymentOnlyWithSubscription,
      offersLgbtFilter: Boolean(lgbtFilter),
      mainTopics,
      complaints: reasonsTest === reasonsFilterABKeys.variants.control ? undefined : complaints.data,
      categories: lists.data?.categories,
      professionalTypes: lists.data?.professionalTypes ?? [],
      specialties: specialties.data,
      ethnicities: ethnicities.data,
      languages: languages.data,
    },
  };
}
