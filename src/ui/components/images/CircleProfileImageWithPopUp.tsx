/*
 * Shows a profile picture that opens on the whole screen when pressed. The viewer is mounted only
 * while `isOpen` is true.
 */
import { useState } from 'react';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { CircleProfileImage, type CircleProfileImageProps } from './CircleProfileImage';
import { defaultAvatar, isHidden, photoOf } from './profile';
import { ImageViewer } from './viewers';

export function CircleProfileImageWithPopUp({
  user,
  size,
}: Pick<CircleProfileImageProps, 'user' | 'size'>) {
  const [isOpen, setOpen] = useState(false);
  // Stays undefined for a hidden person, so that the viewer, too, gets the default avatar and not
  // the photo.
  const photo = isHidden(user) ? undefined : photoOf(user);
  return (
    <>
      <ThrottledPressable aria-label="프로필 사진 크게 보기" onPress={() => setOpen(true)}>
        <CircleProfileImage user={user} size={size} />
      </ThrottledPressable>
      {isOpen && (
        <ImageViewer source={photo || defaultAvatar(user)} onClose={() => setOpen(false)} />
      )}
    </>
  );
}
