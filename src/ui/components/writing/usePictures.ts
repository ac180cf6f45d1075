import { useWritten } from '@/platform/navigation';
import { photos } from '@/platform/photos';
import type { Picture } from '@/records/user';

import { addPhoto } from '../photos/addPhoto';
import { photoFrom, type SheetTexts, usePhotoSheet } from '../photos/usePhotoSheet';
import type { ShowToast } from '../toast/useToast';

interface Options {
  limit: number;
  showToast: ShowToast;
  /** Those of a text that was written before. */
  first?: readonly Picture[];
  /** Of the question for camera or library. */
  texts?: SheetTexts;
  /** Asks for no camera. */
  fromLibrary?: boolean;
}

const forText = { isForText: true };

/** The pictures of a text. One more than there may be is refused with a word. */
export function usePictures({ limit, showToast, first = [], texts, fromLibrary }: Options) {
  const [pictures, setPictures, , opened] = useWritten('pictures', () => [...first]);
  const add = (picture?: Picture) =>
    picture && setPictures((held) => addPhoto(held, picture, { limitCount: limit }));
  const ask = usePhotoSheet(add, { texts, ...forText });

  const addPicture = () => {
    if (pictures.length >= limit) showToast(`사진은 ${limit}장까지 첨부하실 수 있어요.`);
    else if (fromLibrary) void photoFrom(photos.choosePhoto, forText).then(add);
    else ask();
  };
  return { pictures, setPictures, addPicture, opened };
}
