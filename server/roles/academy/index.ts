import { Refusal, type Call, type Operations } from '../../call';
import type { JobApply, JobOffer } from '../../records/academy';
import type { Town } from '../../town';
import { roomOf, unreadIn } from './rooms';

const subjects = ['국어', '영어', '수학', '과학', '사회', '논술', '코딩', '미술', '음악', '체육'];

const applyFor = (town: Town, offer: JobOffer, tutorId: string | undefined) =>
  town.jobApplies.find((apply) => apply.jobOfferId === offer.id && apply.tutorId === tutorId);

function jobOfferSeenBy(town: Town, { id, academyId, ...told }: JobOffer, tutorId?: string) {
  const apply = applyFor(town, town.jobOffers.get(id)!, tutorId);
  return {
    ...told,
    job_offer_id: id,
    velmoacademy: town.jobAcademies.get(academyId),
    count_apply: town.jobApplies.filter(({ jobOfferId }) => jobOfferId === id).length,
    chat_room_id: apply?.id,
    apply_at: apply?.apply_at,
    state: apply && (apply.apply_at ? '1:1문의중' : '응답대기'),
  };
}

/** The academy rooms with something to read, as the chat server counts them. */
export const unreadAcademyRooms = (town: Town, tutorId: string) =>
  town.jobApplies
    .filter((apply) => apply.tutorId === tutorId && !apply.hasLeft)
    .map((apply) => ({ id: apply.id, messages: unreadIn(apply) }))
    .filter(({ messages }) => messages.length > 0);

function applyOf({ town, query, params }: Call): JobApply {
  const id = params.roomId ?? query.text('room_id') ?? query.text('roomId');
  const apply = town.jobApplies.get(id);
  const userId = query.text('user_id') ?? query.text('userId');
  if (!apply || apply.tutorId !== userId) throw new Refusal('채팅방을 찾을 수 없어요.');
  return apply;
}

/** Changes the room and answers it. */
const change = (by: (apply: JobApply, call: Call) => void) => (call: Call) => {
  const apply = applyOf(call);
  by(apply, call);
  return { room: roomOf(call.town, apply) };
};

export const academy: Operations = {
  'GET /common/getSubject': () => ({
    data: { list_subject: subjects.map((name, i) => ({ code: String(i + 1), name })) },
  }),
  'GET /velmoacademy/getAcademyInfo': ({ town, query }) => ({
    data: { velmoacademy: town.jobAcademies.get(query.text('academy_id')) },
  }),
  'GET /jobOffer/mylist': ({ town, query }) => ({
    data: {
      list_job_offer: town.jobOffers
        .filter(({ academyId }) => academyId === query.text('academy_id'))
        .map((offer) => jobOfferSeenBy(town, offer)),
    },
  }),
  'GET /jobOffer/renewlist': ({ town, query }) => {
    const offer = town.jobOffers.get(query.text('jobOfferId'));
    if (!offer) throw new Refusal('채용공고를 찾을 수 없어요.');
    return { data: { item: jobOfferSeenBy(town, offer, query.text('tutorId')) } };
  },
  'POST /velmoacademyApply/apply': ({ town, query }) => {
    const offer = town.jobOffers.get(query.text('job_offer_id'));
    const apply = offer && applyFor(town, offer, query.text('tutor_id'));
    if (!apply || query.text('is_accept') !== '1') throw new Refusal('받은 제안이 없어요.');
    apply.apply_at ??= new Date().toISOString();
    const result = { chat_room_id: apply.id, apply_at: apply.apply_at };
    return { ...result, data: result };
  },
  'GET /velmoacademyApply': ({ town, query }) => ({
    apply_list: town.jobApplies
      .filter((apply) => apply.tutorId === query.text('tutor_id') && !apply.hasLeft)
      .filter(
        ({ jobOfferId, tutorId }) =>
          !town.hasMark(town.blocks, tutorId, town.jobOffers.get(jobOfferId)?.academyId),
      )
      .map((apply) => ({
        apply_id: apply.id,
        apply_type: apply.apply_type,
        apply_at: apply.apply_at,
        job_offer: jobOfferSeenBy(town, town.jobOffers.get(apply.jobOfferId)!, apply.tutorId),
        chat_room: roomOf(town, apply),
      })),
  }),
  'GET /chat/room/:roomId': (call) => {
    const apply = applyOf(call);
    const room = roomOf(call.town, apply);
    apply.lastReadId = apply.messages.at(-1)?.id ?? 0;
    return { room };
  },
  'DELETE /chat/room': change((apply) => {
    apply.hasLeft = true;
  }),
  'POST /chat/bookmark': change((apply, { query }) => {
    apply.isBookmarked = query.flag('state');
  }),
  'POST /chat/alarm': change((apply, { query }) => {
    apply.isAlarmed = query.flag('state');
  }),
  'GET /velmoacademyAd/exposureList': ({ town, query }) => ({
    data: {
      list_job_offer: town.jobOffers
        .all()
        .map((offer) => jobOfferSeenBy(town, offer, query.text('userId'))),
    },
  }),
  'POST /velmoacademyAd/setAdExposure': ({ town, query, whole }) =>
    town.log('exposure', { tutorId: query.text('tutor_id'), ...whole<object>() }),
};
