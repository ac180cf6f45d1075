/*
 * Turns an icon name into an SVG drawing: the name is looked up in the glyph table, then its
 * filled shape is painted and its strokes go on top, both in one colour.
 */
import { Path, Svg } from '@/platform/svg';
import { Color } from '@/theme';

import { type Glyph, glyphs } from './glyphs';

type BaseName = keyof typeof glyphs;
/**
 * Accepts variants that the table doesn't list, as the lookup strips what it can't find.
 */
export type GlyphName = `${'' | 'md-' | 'ios-'}${BaseName}${'' | '-outline' | '-sharp'}`;

export interface VectorIconProps {
  name: GlyphName;
  size?: number;
  color?: string;
}

function glyphOf(name: string): Glyph | undefined {
  const plain = name.replace(/^(md|ios)-/, '');
  const all: Record<string, Glyph> = glyphs;
  // An exact entry wins, so `heart-outline` keeps its own drawing, while `ios-cart-outline`
  // becomes `cart-outline`, isn't found, and ends at `cart`.
  return all[plain] ?? all[plain.replace(/-(outline|sharp)$/, '')];
}

/** A glyph of the app's icon set, by name. */
export function VectorIcon({ name, size = 24, color = Color.Grayscale_8 }: VectorIconProps) {
  const glyph = glyphOf(name);
  if (!glyph) return null;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      {glyph.fill && <Path d={glyph.fill} fill={color} fillRule="evenodd" />}
      {glyph.line && (
        <Path
          d={glyph.line}
          fill="none"
          stroke={color}
          strokeWidth={1.7}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
