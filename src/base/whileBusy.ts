/** Keeps a flag up while the work runs, whatever comes of it; a failure reaches the caller. */
export async function whileBusy<Result>(setBusy: (on: boolean) => void, work: () => Promise<Result>) {
  setBusy(true);
  try {
    return await work();
  } finally {
    setBusy(false);
  }
}
