/** A PNG of a photo takes some two bytes for each; several go out in one request, each twice. */
const MOST = 1_500_000;

/** How large the file of a picture becomes that a screen of this density shows at this size. */
export function pixelsOf({ width, height }: { width: number; height: number }, density: number) {
  const scale = Math.min(density, Math.sqrt(MOST / (width * height)));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
