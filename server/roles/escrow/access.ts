/*
 * Decides who may act on a consultation or a class. ownClass finds the class and passes its offer
 * on to ownOffer, which admits the offer's tutor or the parent behind the request. asTutor and
 * asParent then narrow that result to one side.
 */
import { Refusal, type Call } from '../../call';
import { catchUp, offerOfClass } from '../../safePayment';

/** The consultation named in the path, for one of its two sides. */
export function ownOffer({ town, params, query }: Call, offerId = params.offerId) {
  // Runs first, so the offer and the request are read after whatever it changes.
  catchUp(town);
  const offer = town.offers.get(offerId);
  const parentId = offer && town.requests.get(offer.requestId)?.userId;
  const userId = query.text('userId') ?? '';
  if (!offer || ![offer.tutorId, parentId].includes(userId)) {
    throw new Refusal('상담 내역을 찾을 수 없어요.');
  }
  return { offer, userId, isTutor: offer.tutorId === userId, parentId: parentId! };
}

export function ownClass(call: Call) {
  const class_ = call.town.classes.get(call.params.classId);
  if (!class_) throw new Refusal('수업을 찾을 수 없어요.');
  return { class_, ...ownOffer(call, String(offerOfClass(call.town, class_).id)) };
}

/** Some steps belong to one side alone. */
export function asTutor<Access extends { isTutor: boolean }>(access: Access): Access {
  // The access comes back unchanged, so the check can wrap ownClass without losing its fields.
  if (!access.isTutor) throw new Refusal('선생님만 할 수 있어요.');
  return access;
}

export function asParent<Access extends { isTutor: boolean }>(access: Access): Access {
  if (access.isTutor) throw new Refusal('학부모님만 할 수 있어요.');
  return access;
}
