/*
 * Chooses what a list shows when it has no rows. Loading comes first, then failure, and what is
 * left counts as empty. The last two share NoData and differ in texts, picture and the retry
 * button.
 */
import { View } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { NoData } from '../NoData/NoData';
import { HoppingDots } from '../PreLoader/HoppingDots';
import { LoadingArea } from '../PreLoader/LoadingArea';
import { RetryButton } from './RetryButton';

type Props = {
  isLoading?: boolean;
  hasFailed?: boolean;
  /**
   * Used only after a failure; without it, the failed state has no button.
   */
  onRetry?: () => void;
  /** The text for an empty list. */
  title?: string;
  /**
   * Goes with the empty state, as does the title. A failure has its own texts.
   */
  subTitle?: string;
};

const en = {
  failed: 'This could not be loaded',
  failedHint: 'Please check your connection and try again.',
  empty: 'Nothing here yet',
};
/**
 * The type makes the compiler demand a translation for every key.
 */
const bd: typeof en = {
  failed: 'এটি লোড করা যায়নি',
  failedHint: 'অনুগ্রহ করে আপনার ইন্টারনেট সংযোগ দেখে আবার চেষ্টা করুন।',
  empty: 'এখনও এখানে কিছু নেই',
};

/** The loading, error or empty state: the `ListEmptyComponent` of every list. */
export function ListState({ isLoading = false, hasFailed = false, onRetry, title, subTitle = '' }: Props) {
  const texts = useOwnTexts({ en, bd });
  if (isLoading)
    return (
      <LoadingArea style={{ flexGrow: 1, minHeight: 120, alignItems: 'center', justifyContent: 'center' }}>
        <HoppingDots />
      </LoadingArea>
    );
  if (!hasFailed) return <NoData title={title ?? texts.empty} subTitle={subTitle} />;
  return (
    <NoData title={texts.failed} subTitle={texts.failedHint} picture={require('./pictures/failed.svg')}>
      {onRetry && (
        <View style={{ marginTop: 24 }}>
          <RetryButton onPress={onRetry} />
        </View>
      )}
    </NoData>
  );
}
