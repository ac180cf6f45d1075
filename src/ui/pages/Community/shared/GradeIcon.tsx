/*
 * Draws the badge of a member's grade as two paths, a colored hexagon and a white sign upon it.
 * Both are laid out on a field of 20 by 20, which `size` scales.
 */
import { Path, Svg } from '@/platform/svg';
import type { CommunityGrade } from '@/records/community';
import { Color } from '@/theme';

const hexagon =
  'M8.7 1.3a2.6 2.6 0 0 1 2.6 0l5.6 3.2a2.6 2.6 0 0 1 1.3 2.3v6.4a2.6 2.6 0 0 1-1.3 2.3l-5.6 3.2a2.6 2.6 0 0 1-2.6 0l-5.6-3.2a2.6 2.6 0 0 1-1.3-2.3V6.8a2.6 2.6 0 0 1 1.3-2.3Z';

/**
 * The record asks for an entry for each `CommunityGrade`, so a new grade does not compile without
 * its color and sign.
 */
const signs: Record<CommunityGrade, [color: string, sign: string]> = {
  bronze: [Color.Bronz, 'M10 7.2l4 4-1.2 1.2L10 9.6l-2.8 2.8L6 11.2Z'],
  silver: [
    Color.Silver,
    'M10 5l4 4-1.2 1.2L10 7.4l-2.8 2.8L6 9ZM10 9.4l4 4-1.2 1.2-2.8-2.8-2.8 2.8L6 13.4Z',
  ],
  gold: [Color.Gold, 'M10 5l1.5 3.3 3.6.4-2.7 2.4.8 3.5L10 12.8l-3.2 1.8.8-3.5-2.7-2.4 3.6-.4Z'],
  platinum: [Color.Platinum, 'M10 5l3.6 5L10 15l-3.6-5Z'],
  dia: [Color.VelmosBlue_L1, 'M7.2 6h5.6L15 8.8H5ZM5 9.7h10l-5 5.3Z'],
  master: [Color.Master, 'M5.4 7l2.4 2L10 5.8 12.2 9l2.4-2-.9 6.8H6.3Z'],
  challenger: [
    Color.VelmosPurple,
    'M10.2 4.6c2.8 2 4.3 4 4.3 6.4a4.5 4.5 0 0 1-9 0c0-1.4.6-2.5 1.6-3.4.1 1 .5 1.6 1.1 1.9.2-1.9.8-3.5 2-4.9Z',
  ],
};

/** How active a member is; nothing for one without a grade. */
export function GradeIcon({ grade, size }: { grade?: string; size: number }) {
  // The grade comes as any text. `hasOwn` lets only the keys above through, and not inherited
  // names such as "toString", so the cast on the next line holds.
  if (!grade || !Object.hasOwn(signs, grade)) return null;
  const [color, sign] = signs[grade as CommunityGrade];
  return (
    <Svg width={size} height={size} viewBox="0 0 20 20" aria-hidden>
      <Path d={hexagon} fill={color} />
      <Path d={sign} fill={Color.White} />
    </Svg>
  );
}
