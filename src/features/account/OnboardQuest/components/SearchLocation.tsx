import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { getLocations } from '@/services/requests/leadGeneration';
import { useLocalization } from '@/state/LocalizationProvider';
import { serverCache } from '@/state/serverCache';
import type { OnNext } from '../questionnaireFrontEnd';
import { SearchInput } from './SearchInput';

async function getRegions() {
  const { data } = await getLocations('Zerodavoze');
  return (data.regions ?? []).map((name) => ({ name }));
}

export function SearchLocation({ onNext }: { onNext: OnNext }) {
  const { translate } = useLocalization();
  const [search, setSearch] = useState('');
  const regions = useQuery({ queryKey: ['onboarding-regions'], queryFn: getRegions, retry: false }, serverCache);
  return (
    <SearchInput
      value={search}
      setValue={setSearch}
      data={regions.data}
      onSelectOption={({ name }) => onNext([{ answer: name }])}
      label={translate('onboardingquestionnaire', 'address_field')}
      noDataTitle={translate('onboardingquestionnaire', 'no_data_title')}
      noDataSubtitle={translate('onboardingquestionnaire', 'no_data_subtitle')}
      isLoading={regions.isFetching}
      hasFailed={regions.isError}
      onRetry={regions.refetch}
    />
  );
}
