/** Sets a flag while the work runs and always clears it; errors propagate to the caller. */
export async function whileBusy<Result>(setBusy: (on: boolean) => void, work: () => Promise<Result>) {
  setBusy(true);
  try {
    return await work();
  } finally {
    setBusy(false);
  }
}
