async function askForReview() {
  const { isAvailableAsync, requestReview } = await import('expo-store-review');
  if (await isAvailableAsync()) await requestReview();
}

/** Asks for a review in the store, where there is one; `onDone` goes on from there in any case. */
async function requestInAppReview(onDone?: () => void) {
  await askForReview().catch((error: unknown) => console.log('store review', error));
  onDone?.();
}

export const useInAppReview = () => ({ requestInAppReview });
