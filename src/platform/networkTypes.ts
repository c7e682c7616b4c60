/** `isInternetReachable` is null while the phone does not know. */
export type Reachability = { isConnected: boolean | null; isInternetReachable?: boolean | null };
