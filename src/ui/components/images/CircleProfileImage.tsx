/*
 * Shows a person in a circle: a fixed icon for a hidden one, otherwise a `UrlImage` that falls
 * back to the default avatar.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AvatarCircleIcon } from '../icons/AvatarCircleIcon';
import { CustomIcon } from '../icons/CustomIcon';
import { defaultAvatar, isHidden, photoOf, type ProfileUser } from './profile';
import { UrlImage } from './UrlImage';

export interface CircleProfileImageProps {
  user?: ProfileUser | null;
  size: number;
  /** Keeps the photo back: the avatar of the person's role and gender shows instead. */
  avatarOnly?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CircleProfileImage({ user, size, avatarOnly, style }: CircleProfileImageProps) {
  // Comes before `photoOf`, so the photo address of a hidden person never reaches `UrlImage`.
  if (isHidden(user)) {
    return (
      <View style={style}>
        <CustomIcon icon={AvatarCircleIcon} size={size} />
      </View>
    );
  }
  // Half the size as radius makes the square a circle: 40 gives 20.
  return (
    <UrlImage
      url={avatarOnly ? undefined : photoOf(user)}
      defaultSource={defaultAvatar(user)}
      size={size}
      radius={size / 2}
      style={style}
    />
  );
}
