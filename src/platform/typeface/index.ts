/** The browser loads the pieces whose letters it shows, and the system's typeface stands in till then. */
export async function loadTypeface() {
  // The first screen is drawn before. Not every browser tells when it has time.
  const whenIdle = globalThis.requestIdleCallback ?? setTimeout;
  await new Promise((resolve) => whenIdle(resolve));
  const { pieces } = await import('./pieces');
  for (const [address, unicodeRange] of pieces) {
    const weight = '45 920';
    document.fonts.add(
      new FontFace('Pretendard', `url(${address})`, { weight, unicodeRange, display: 'swap' }),
    );
  }
}
