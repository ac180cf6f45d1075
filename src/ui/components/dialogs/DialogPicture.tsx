import type { ReactNode } from 'react';

import { Color, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Column } from '../layout/Column';
import { Text } from '../native';

interface Props {
  source: SizedImageProps['source'];
  headline: string;
  /** Lines are broken where the text says so. */
  children?: ReactNode;
  align?: 'left' | 'center';
  isLast?: boolean;
}

/** The body of a dialog that tells news: a picture over a headline and a few words. */
export function DialogPicture({ source, headline, children, align = 'left', isLast }: Props) {
  return (
    <Column style={Style({ item: 'center' })}>
      <SizedImage source={source} size={100} />
      <Text style={Style({ t: 'h3-m', mt: 12, tx: align })}>{headline}</Text>
      {children != null && (
        <Text
          style={Style({
            t: 'b1-r',
            tColor: Color.Grayscale_6,
            tx: align,
            mt: 8,
            mb: isLast ? 0 : 12,
          })}
        >
          {children}
        </Text>
      )}
    </Column>
  );
}
