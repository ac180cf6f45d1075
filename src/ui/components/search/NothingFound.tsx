import { useState } from 'react';

import { Layout } from '@/theme';

import { EmptyView, type EmptyViewProps } from '../lists/EmptyView';
import { ScrollView } from '../native';

const tight = { top: 12, picture: null };

/**
 * Stands below the field of a search that found nothing. Where the keyboard leaves too little room,
 * the words and the way on go before the picture.
 */
export function NothingFound({ top = 20, ...props }: Omit<EmptyViewProps, 'picture'>) {
  const [room, setRoom] = useState(Infinity);
  const [withPicture, setWithPicture] = useState(0);
  const hasPicture = withPicture <= room;
  return (
    <ScrollView
      style={Layout.fit}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => hasPicture && setWithPicture(height)}
    >
      <EmptyView {...props} {...(hasPicture ? { top } : tight)} />
    </ScrollView>
  );
}
