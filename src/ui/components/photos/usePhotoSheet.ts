import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showActionSheet } from '@/platform/actionSheet';
import { useLastChoice } from '@/platform/navigation';
import { type PhotoFile, type PhotoOptions, photos } from '@/platform/photos';
import { Color, Font } from '@/theme';
import { NormalToast } from '@/utils/toasts';

import { useFoundPhoto } from './useFoundPhoto';

const sources = [photos.takePhoto, photos.choosePhoto];
export interface SheetTexts {
  title: string;
  message?: string;
  /** The camera, the library, and neither. */
  options: string[];
}
const defaultTexts: SheetTexts = { title: '사진업로드', options: ['카메라', '사진첩', '취소'] };
const card = { borderTopLeftRadius: 24, borderTopRightRadius: 24 };
const look = {
  cancelButtonIndex: 2,
  // In a browser the focus then moves into the sheet.
  useModal: Platform.OS === 'web',
  showSeparators: true,
  separatorStyle: { backgroundColor: Color.Grayscale_2 },
  titleTextStyle: { ...Font.style.Body2_M, color: Color.Grayscale_6, alignSelf: 'center' },
  messageTextStyle: { ...Font.style.Body2_R, color: Color.Grayscale_6, alignSelf: 'center' },
  textStyle: { ...Font.style.Header3_R, flex: 1, textAlign: 'center' },
} as const;

/** The photo that the camera or the library gives. Of one that can't be read the member is told. */
export async function photoFrom(source: typeof photos.takePhoto, options?: PhotoOptions) {
  const photo = await source(options);
  if (photo === null) NormalToast('사진을 읽지 못했어요. 다른 사진을 선택해주세요.');
  return photo ?? undefined;
}

interface Options extends PhotoOptions {
  texts?: SheetTexts;
  /** Tells the photos of a page apart that asks for several kinds. */
  kind?: string;
}

/**
 * Returns what asks for the camera or the photo library, and hands over the photo, also one for
 * which the phone has ended the app.
 */
export function usePhotoSheet(
  onPhotoSelected: (photo: PhotoFile) => void,
  { texts = defaultTexts, kind = '', ...options }: Options = {},
) {
  const { bottom } = useSafeAreaInsets();
  const [lastKind, noteKind] = useLastChoice<string>('photo', '');
  useFoundPhoto(lastKind === kind && onPhotoSelected, options);
  return () => {
    noteKind(kind);
    showActionSheet(
      { ...look, ...texts, containerStyle: { ...card, paddingBottom: bottom } },
      async (index) => {
        const source = sources[index ?? -1];
        const photo = source && (await photoFrom(source, options));
        if (photo) onPhotoSelected(photo);
      },
    );
  };
}
