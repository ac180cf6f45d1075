const faces: Record<string, string> = {
  'Pretendard-Light': require('pretendard/dist/web/static/woff2/Pretendard-Light.woff2'),
  'Pretendard-Regular': require('pretendard/dist/web/static/woff2/Pretendard-Regular.woff2'),
  'Pretendard-Medium': require('pretendard/dist/web/static/woff2/Pretendard-Medium.woff2'),
  'Pretendard-Bold': require('pretendard/dist/web/static/woff2/Pretendard-Bold.woff2'),
};

/** The browser loads a weight with its first text, which shows in the system's typeface till then. */
export function loadTypeface() {
  for (const [family, address] of Object.entries(faces)) {
    document.fonts.add(new FontFace(family, `url(${address})`, { display: 'swap' }));
  }
}
