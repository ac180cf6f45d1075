/*
 * Sorts a tutor's papers into groups of interchangeable ones and judges the groups. groupDocuments
 * builds them, hasAllDocuments has them built anew from the flat list, and leadOf, troublesOf and
 * needsExplanation take one finished group. The order within the first entry of `groups` matters
 * too, as leadOf reads it from the left.
 */
import type { TutoringAuthDoc } from '@/records/tutor';

/** Within a group one paper is enough. */
const groups = [
  ['IN_SCHOOL_CERTIFICATE', 'TUTORING_LICENSE'],
  ['ONLINE_BUSINESS_LICENSE', 'BUSINESS_LICENSE_FOR_ONLINE'],
];
const isInGroup = (docType: string) => (group: readonly string[]) => group.includes(docType);

/** What the law asks for comes first. */
export function groupDocuments(documents: readonly TutoringAuthDoc[]): TutoringAuthDoc[][] {
  const grouped: TutoringAuthDoc[][] = [];
  for (const document of documents) {
    const kin = groups.find(isInGroup(document.docType));
    // A kind outside both entries has no kin and opens a group of its own, even when the same kind
    // comes twice.
    const group = kin && grouped.find((one) => one.some(({ docType }) => kin.includes(docType)));
    if (group) group.push(document);
    else grouped.push([document]);
  }
  const isRequired = (group: TutoringAuthDoc[]) => group.some((one) => one.isRequired);
  return [...grouped.filter(isRequired), ...grouped.filter((group) => !isRequired(group))];
}

const isApproved = ({ state, isExpired }: TutoringAuthDoc) => state === 'approved' && !isExpired;

/**
 * Groups without a required paper cannot fail, so an empty list passes.
 */
export const hasAllDocuments = (documents: readonly TutoringAuthDoc[]) =>
  groupDocuments(documents).every(
    (group) => !group.some(({ isRequired }) => isRequired) || group.some(isApproved),
  );

/** The paper by which a group is named. */
export const leadOf = (group: readonly TutoringAuthDoc[]): string | undefined =>
  groups[0].find((docType) => group.some((one) => one.docType === docType)) ?? group[0]?.docType;

const REJECTED = '반려 사유를 확인하고 서류를 다시 인증해주세요.';
const EXPIRED = '재학증명서 기간이 만료됐어요. 6개월 이내 발급한 서류로 다시 인증해주세요.';

/** What is left to do about a group, by what has become of its papers. */
export function troublesOf(group: readonly TutoringAuthDoc[]): string[] {
  // Expiry outranks the state: an approved but expired paper stands as 'expired'.
  const standing = (docType: string) => {
    const document = group.find((one) => one.docType === docType);
    return document?.isExpired ? 'expired' : document?.state;
  };
  // Papers that are absent or have no state drop out; if none remain, the state of the last other
  // paper decides.
  const forMeetings = groups[0].map(standing).filter(Boolean);
  const other = group.findLast(({ docType }) => !groups[0].includes(docType))?.state;
  const states = forMeetings.length > 0 ? forMeetings : [other];
  return [
    ...(states.includes('rejected') ? [REJECTED] : []),
    ...(states.includes('expired') ? [EXPIRED] : []),
  ];
}

/**
 * Stricter than hasAllDocuments: an expired certificate beside an approved license still needs
 * explaining, though that group is complete.
 */
export const needsExplanation = (group: readonly TutoringAuthDoc[]) =>
  !group.some(({ state }) => state === 'approved') || group.some(({ isExpired }) => isExpired);
