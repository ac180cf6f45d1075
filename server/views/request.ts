/*
 * Shapes a stored request for one viewer, together with its owner and the offer that links it to
 * one tutor. offerBetween picks that offer by taking the last match, so it relies on offersOf
 * listing the offers oldest first. The offer is then shaped by offerSeenBy, which does not add the
 * request again, so the two views do not call each other in a circle.
 */
import type { LessonRequest } from '@/records/request';
import { sameId } from '@/utils/ids';
import { isAccepted } from '../records/account';
import { degreeOf, type StoredRequest } from '../records/request';
import type { Town } from '../town';
import { memberSeenBy } from './account';
import { offerSeenBy } from './offer';
import { wholeExtraProfile, wholeRequest } from './whole';

/** The offer between the request and one tutor; the latest one counts. */
export const offerBetween = (town: Town, requestId: string, tutorId: string | undefined) =>
  town.offersOf(requestId).findLast((offer) => sameId(offer.tutorId, tutorId));

/**
 * grade and authChild are set after the spread, so they replace whatever memberSeenBy gives under
 * these names, even when they are undefined.
 */
function requester(town: Town, request: StoredRequest, viewerId?: string) {
  const owner = town.members.get(request.userId)!;
  const hasChild = isAccepted(owner, 'auth_child');
  return {
    ...memberSeenBy(town, owner, viewerId),
    grade: request.lessonGrade && { name: request.lessonGrade.name },
    authChild: hasChild ? { gender: request.gender, state: 'accept' } : undefined,
  };
}

/** The picture of a student's card is for its owner and the staff alone. */
function extraProfileFor(request: StoredRequest, isOwner: boolean) {
  const { extraProfile } = request;
  // The photo is split off first, so that the owner's branch has to put it back. The empty object
  // lets this pass when there is no authSchool.
  const { photo, ...authSchool } = extraProfile?.authSchool ?? {};
  return {
    ...wholeExtraProfile(extraProfile ?? {}),
    degree: degreeOf(request),
    ...(extraProfile?.authSchool && {
      authSchool: isOwner && photo ? { ...authSchool, photo } : authSchool,
    }),
  };
}

/**
 * By default the viewer is taken for the tutor, which finds a tutor's own offer. For another
 * viewer, such as the owner, the caller names the tutor whose offer is meant.
 */
export function requestSeenBy(
  town: Town,
  request: StoredRequest,
  viewerId?: string,
  tutorId = viewerId,
): LessonRequest {
  const { userId, seenBy, liftedAt, ...told } = request;
  const offer = offerBetween(town, request.id, tutorId);
  // isChat looks at the offers of the request together, while offer and isConfirmed concern just
  // the one picked above.
  return {
    ...wholeRequest(told),
    user: requester(town, request, viewerId),
    extraProfile: extraProfileFor(request, sameId(userId, viewerId)),
    offer: offer && offerSeenBy(town, offer, viewerId),
    alreadySeen: viewerId !== undefined && seenBy.includes(viewerId),
    isChat: town.offersOf(request.id).some(({ tuteeSentAt }) => tuteeSentAt !== undefined),
    isConfirmed: offer?.isConfirmed,
  };
}
