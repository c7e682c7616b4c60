import { ValidationModal } from '@/ui/sheets/ValidationModal';
import { ExitSheet, type ExitSheetProps } from './ExitSheet';

export type HeaderSheetsProps = Omit<ExitSheetProps, 'isAsking' | 'hide'> & {
  /** Shows the connectivity sheet; the page clears it once the connection is back. */
  isNetworkIssue?: boolean;
  onRetryPress?: () => void;
  onCloseInternetPress?: () => void;
};

/** The two sheets that a page can raise through its step header. */
export function HeaderSheets({
  isNetworkIssue,
  onRetryPress,
  onCloseInternetPress,
  ...exit
}: HeaderSheetsProps & ExitSheetProps) {
  return (
    <>
      <ExitSheet {...exit} />
      <ValidationModal
        showModal={isNetworkIssue}
        title="No internet connection."
        description="Your internet connection was interrupted. Please connect to Wi-Fi or mobile data to continue."
        primaryButtonText="Retry"
        onPrimaryButtonPress={onRetryPress}
        clickHandler={onCloseInternetPress}
      />
    </>
  );
}
