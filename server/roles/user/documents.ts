/*
 * Tells tutors which business documents they need and takes the ones they file. What is needed
 * follows from the kinds of lessons offered and whether the tutor still attends university, and is
 * worked out anew on each request. Filed documents live in the tutor's listAuthDoc, one per
 * docType, and are laid over the list of wanted ones when it is read.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { Refusal, type Operations } from '../../call';
import type { StoredTutor } from '../../records/tutor';
import type { Town } from '../../town';

/** Within a group one approved document is enough. */
function requiredGroups({ classInfo, attendingState }: StoredTutor): string[][] {
  // An attending tutor with both kinds of lessons gets two groups of two documents. One who no
  // longer attends and teaches offline alone gets a single group with just TUTORING_LICENSE.
  const inSchool = attendingState === 'attending' ? ['IN_SCHOOL_CERTIFICATE'] : [];
  return [
    ...(classInfo.canOfflineClass ? [[...inSchool, 'TUTORING_LICENSE']] : []),
    ...(classInfo.canOnlineClass
      ? [['ONLINE_BUSINESS_LICENSE', 'BUSINESS_LICENSE_FOR_ONLINE']]
      : []),
  ];
}

interface Filed {
  docType: string;
  photo: Picture;
  isSubstitutionDoc?: boolean;
}

/** The papers of the full authentication. */
const studyPhotos = (town: Town, tutorId: string): Picture[] =>
  town.member(tutorId).authentications.find(({ type }) => type === 'auth_academic')?.authPhotos ??
  [];

/**
 * Yields undefined for a document not filed yet, which spreads to nothing in the listing.
 */
const find = (tutor: StoredTutor, docType: string): TutoringAuthDoc | undefined =>
  tutor.listAuthDoc?.find((document) => document.docType === docType);

export const documentOperations: Operations = {
  'GET /api/user/authentication/businessDoc/my': ({ town, query }) => {
    const tutor = town.tutors.get(query.text('userId'));
    if (!tutor) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
    const groups = requiredGroups(tutor);
    const studies = studyPhotos(town, tutor.id);
    const isApproved = (docType: string) => find(tutor, docType)?.state === 'approved';
    const { canOfflineClass, canOnlineClass } = tutor.classInfo;
    // Documents are listed one by one but counted by group: with two groups of two the list has
    // five entries, BUSINESS_LICENSE included, while countRequired is 2. The filed document is
    // spread last, so its own fields win over the defaults.
    return {
      univState: tutor.attendingState,
      tutoringType: [canOfflineClass && '대면과외', canOnlineClass && '화상과외'].filter(Boolean),
      listAuthDoc: [...groups.flat(), 'BUSINESS_LICENSE'].map((docType) => ({
        docType,
        isRequired: docType !== 'BUSINESS_LICENSE',
        canSubstitutionDoc: docType === 'IN_SCHOOL_CERTIFICATE' && studies.length > 0,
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
    const { docType, photo, isSubstitutionDoc } = body<Filed>('item');
    // A substitution reuses the photos of the academic authentication, so it may come without a
    // photo.
    if (!isSubstitutionDoc && !photo.fileData && !photo.fileUrl) {
      throw new Refusal('서류 사진을 첨부해주세요.');
    }
    const authPhotos = isSubstitutionDoc ? studyPhotos(town, tutor.id) : [town.keepPicture(photo)];
    const filed = { id: town.nextId(), docType, state: 'waiting', authPhotos };
    // A new filing replaces the earlier one of its type and waits for approval again, even if that
    // one was approved. Other types stay.
    tutor.listAuthDoc = [
      ...(tutor.listAuthDoc ?? []).filter((document) => document.docType !== docType),
      filed,
    ];
    return { authPhotos };
  },
};
