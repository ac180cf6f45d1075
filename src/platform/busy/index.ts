/** The process-wide busy flag: the last call wins, and only the app's frame draws it. */
export const AppLoading = {
  manualLoading: false,
  isBusy: false,
  setBusy(busy: boolean) {
    console.log('loading not initialied. isBusy:', busy);
  },
};
