import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';

const box = Style({ item: 'center', g: 8 });

/** In the place of results, with the texts that say what to do. */
export const NothingFound = ({ top, children }: { top: number; children: ReactNode }) => (
  <Column style={[box, { marginTop: top, backgroundColor: Color.White }]}>
    <SizedImage source={AppAssets.images.illustration._80.no_result} size={80} />
    {children}
  </Column>
);
