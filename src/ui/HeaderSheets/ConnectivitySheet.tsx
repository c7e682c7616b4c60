import { ValidationModal } from '../ValidationModal/ValidationModal';

export type ConnectivityProps = {
  /** The page clears it once the connection is back. */
  isNetworkIssue?: boolean;
  onRetryPress?: () => void;
  onCloseInternetPress?: () => void;
};

export function ConnectivitySheet({ isNetworkIssue = false, onRetryPress, onCloseInternetPress }: ConnectivityProps) {
  return (
    <ValidationModal
      showModal={isNetworkIssue}
      title="No internet connection."
      description="Your internet connection was interrupted. Please connect to Wi-Fi or mobile data to continue."
      primaryButtonText="Retry"
      onPrimaryButtonPress={onRetryPress}
      clickHandler={onCloseInternetPress}
    />
  );
}
