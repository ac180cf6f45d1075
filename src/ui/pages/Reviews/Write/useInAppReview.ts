async function askForReview(): Promise<boolean> {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}

/**
 * Asks for a review in the store, where there is one. `onDone` goes on from there in any case, and
 * hears whether the store could ask.
 */
async function requestInAppReview(onDone?: (wasAsked: boolean) => void) {
  const wasAsked = await askForReview().catch((error: unknown) => {
    console.log('store review', error);
    return false;
  });
  onDone?.(wasAsked);
}

export const useInAppReview = () => ({ requestInAppReview });
