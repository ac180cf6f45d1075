/*
 * Draws a picture and a text for each row, in the given order. The text is also the React key, so
 * no two rows may share it.
 */
import { Color, Radius, Style } from '@/theme';

import type { SizedImageProps } from '../images/SizedImage';
import { PictureRow } from '../layout/PictureRow';

interface Props {
  rows: readonly { picture: SizedImageProps['source']; text: string }[];
}

/** What lessons bring once they have begun. */
export const PromiseRows = ({ rows }: Props) =>
  rows.map((row) => <PictureRow key={row.text} {...row} size={40} style={card} />);

const card = Style({ px: 16, py: 12, r: Radius.md, bgColor: Color.Grayscale_1 });
