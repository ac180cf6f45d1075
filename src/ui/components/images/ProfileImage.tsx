/*
 * Adapts a `{ uri }` source to `UrlImage`; without a uri the default picture shows.
 */
import { Radius } from '@/theme';

import { UrlImage, type UrlImageProps } from './UrlImage';

interface Props extends Pick<UrlImageProps, 'defaultSource' | 'size' | 'style'> {
  source?: { uri?: string };
}

export const ProfileImage = ({ source, ...props }: Props) => (
  <UrlImage {...props} url={source?.uri} radius={Radius.lg} />
);
