/** Runs in a page. Counts the scroll events at which a list has not made all rows that it should show. */
export function countBlanks() {
  const counted = window as unknown as { blanks: number };
  counted.blanks = 0;
  const isBlank = (y: number) => {
    const element = document.elementFromPoint(innerWidth / 2, y);
    return !!element && element.clientHeight > innerHeight * 2;
  };
  const count = () => {
    if ([0.3, 0.6, 0.95].some((part) => isBlank(innerHeight * part))) counted.blanks += 1;
  };
  window.addEventListener('scroll', count, { capture: true, passive: true });
}
