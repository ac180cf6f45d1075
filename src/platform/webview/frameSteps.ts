/**
 * The browser's history counts the pages of a frame too, also once the frame is gone. Whoever goes
 * back by a number of pages means the app's.
 */
export function passFrameSteps() {
  const { history, navigation } = window;
  // Not in every browser.
  if (!navigation) return;
  history.go = (steps = 0) => {
    const place = (navigation.currentEntry?.index ?? 0) + steps;
    const page = navigation.entries()[place];
    // Another press may come first.
    if (page) navigation.traverseTo(page.key).committed?.catch(() => {});
  };
}
