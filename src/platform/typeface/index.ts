import { untilIdle } from '../pause';

/** The browser loads the pieces whose letters it shows, and the system's typeface stands in till then. */
export async function loadTypeface() {
  // The first screen is drawn before.
  await untilIdle();
  const { pieces } = await import('./pieces');
  for (const [address, unicodeRange] of pieces) {
    const weight = '45 920';
    document.fonts.add(
      new FontFace('Pretendard', `url(${address})`, { weight, unicodeRange, display: 'swap' }),
    );
  }
}
