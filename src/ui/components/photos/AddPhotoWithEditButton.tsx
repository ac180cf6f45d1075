/*
 * Puts an editing step between choosing a photo and handing it on. The tile's photo goes to the
 * edit page as base64, and only what that page returns reaches `onEditedPhotoSelected`.
 */
import type { ComponentProps } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { Picture } from '@/records/user';
import type { DocumentType } from '@/records/verification';

import { AddPhotoButton } from './AddPhotoButton';
import { MaskingHint } from './MaskingHint';

interface Props extends Pick<
  ComponentProps<typeof AddPhotoButton>,
  'count' | 'limitCount' | 'size' | 'style'
> {
  /**
   * Without it the edit page opens with no masking hint.
   */
  docType?: DocumentType;
  onEditedPhotoSelected: (photo: Required<Picture>) => void;
}

/** Adds the picture of a paper, once the member has covered what nobody needs to know. */
export function AddPhotoWithEditButton({ docType, onEditedPhotoSelected, ...tile }: Props) {
  const navigation = useAppNavigation();
  return (
    <AddPhotoButton
      {...tile}
      onPhotoSelected={({ fileData: base64 }) =>
        navigation.navigate('EditCertificateImagePage', {
          asset: { base64 },
          descriiption: docType && <MaskingHint docType={docType} />,
          // Expects bare base64: 'AB12' becomes the `fileUrl` 'data:image/png;base64,AB12', while
          // `fileData` stays 'AB12'.
          onEditComplete: (fileData) =>
            onEditedPhotoSelected({ fileData, fileUrl: `data:image/png;base64,${fileData}` }),
        })
      }
    />
  );
}
