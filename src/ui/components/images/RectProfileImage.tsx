/*
 * Shows a person's photo with rounded corners, or the default avatar without one; size and style
 * pass straight through to `UrlImage`.
 */
import { Radius } from '@/theme';

import type { CircleProfileImageProps } from './CircleProfileImage';
import { defaultAvatar, photoOf } from './profile';
import { UrlImage } from './UrlImage';

interface Props extends Omit<CircleProfileImageProps, 'avatarOnly'> {
  radius?: number;
}

export const RectProfileImage = ({ user, radius = Radius.md, ...props }: Props) => (
  <UrlImage {...props} url={photoOf(user)} defaultSource={defaultAvatar(user)} radius={radius} />
);
