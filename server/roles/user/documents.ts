import type { TutoringAuthDoc } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { Refusal, type Operations } from '../../call';
import type { StoredTutor } from '../../records/tutor';

/** Within a group one approved document is enough. */
function requiredGroups({ classInfo, attendingState }: StoredTutor): string[][] {
  const inSchool = attendingState === 'attending' ? ['IN_SCHOOL_CERTIFICATE'] : [];
  return [
    ...(classInfo.canOfflineClass ? [[...inSchool, 'TUTORING_LICENSE']] : []),
    ...(classInfo.canOnlineClass
      ? [['ONLINE_BUSINESS_LICENSE', 'BUSINESS_LICENSE_FOR_ONLINE']]
      : []),
  ];
}

const find = (tutor: StoredTutor, docType: string): TutoringAuthDoc | undefined =>
  tutor.listAuthDoc?.find((document) => document.docType === docType);

export const documentOperations: Operations = {
  'GET /api/user/authentication/businessDoc/my': ({ town, query }) => {
    const tutor = town.tutors.get(query.text('userId'));
    if (!tutor) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
    const groups = requiredGroups(tutor);
    const isApproved = (docType: string) => find(tutor, docType)?.state === 'approved';
    const { canOfflineClass, canOnlineClass } = tutor.classInfo;
    return {
      univState: tutor.attendingState,
      tutoringType: [canOfflineClass && '대면과외', canOnlineClass && '화상과외'].filter(Boolean),
      listAuthDoc: [...groups.flat(), 'BUSINESS_LICENSE'].map((docType) => ({
        docType,
        isRequired: docType !== 'BUSINESS_LICENSE',
        ...find(tutor, docType),
      })),
      docCount: {
        countRequired: groups.length,
        countAuth: groups.filter((group) => group.some(isApproved)).length,
      },
    };
  },
  'POST /api/user/authentication/businessDoc': ({ town, query, body }) => {
    const tutor = town.tutors.get(query.text('userId'));
    if (!tutor) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
    const { docType, photo } = body<{ docType: string; photo: Picture }>('item');
    const authPhotos = photo.fileData || photo.fileUrl ? [town.keepPicture(photo)] : [];
    const filed = { id: town.nextId(), docType, state: 'waiting', authPhotos };
    tutor.listAuthDoc = [
      ...(tutor.listAuthDoc ?? []).filter((document) => document.docType !== docType),
      filed,
    ];
    return { authPhotos };
  },
};
