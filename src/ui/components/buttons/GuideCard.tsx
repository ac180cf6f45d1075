import type { ComponentProps } from 'react';

import { Color, Radius, Style } from '@/theme';

import { PictureRow } from '../layout/PictureRow';

/** Invites to a first step, where there is nothing else to show. */
export const GuideCard = (props: ComponentProps<typeof PictureRow>) => (
  <PictureRow {...props} style={card} />
);

const card = Style({ p: 16, r: Radius.lg, bgColor: Color.White });
