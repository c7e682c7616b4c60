/*
 * Offers the available regions in a sheet and reports the chosen name. It does not close itself
 * after a choice, so onChoose has to hide it.
 */
import { useQuery } from '@tanstack/react-query';
import { getRamadanRegions } from '@/services/requests/ramadan';
import { serverCache } from '@/state/serverCache';
import { OptionList } from '@/ui/choices/InputDropdownModal/OptionList';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Modal } from '@/ui/sheets/Modal';

type Props = { isVisible: boolean; region?: string; onChoose: (region: string) => void; onClose: () => void };

export function RegionSheet({ isVisible, region, onChoose, onClose }: Props) {
  // Runs regardless of isVisible, so the regions can be ready before the sheet opens. Without
  // automatic retries, a failure soon brings up the retry button.
  const { data, isFetching, isError, refetch } = useQuery(
    {
      queryKey: ['regions'],
      // Drops repeated names and keeps the first of each, since a name is both label and value of
      // its option.
      queryFn: async () => [...new Set((await getRamadanRegions()).data.regions)],
      retry: false,
    },
    serverCache,
  );
  return (
    <Modal isVisible={isVisible} title="Location" onPressClose={onClose} onPressBackdrop={onClose}>
      {data?.length ? (
        <OptionList
          label="Location"
          data={data.map((name) => ({ label: name, value: name }))}
          value={region}
          onChoose={({ value }) => onChoose(value)}
        />
      ) : (
        <ListState isLoading={isFetching} hasFailed={isError} onRetry={() => void refetch()} />
      )}
    </Modal>
  );
}
