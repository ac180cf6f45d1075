/*
 * Lets tutors apply to academy jobs, accept an academy's offer and keep their letters. An
 * application writes two records: a letter, which stays in the tutor's own list, and a room, which
 * holds the talk about the job. A room that already exists for the tutor and the job is used
 * again. Its `apply_at` tells whether the tutor has applied, and `hasLeft` whether the room is
 * still open to the lists.
 */
import { Refusal, type Call, type Operations } from '../../call';
import type { JobApply, JobLetter, StoredJob } from '../../records/academy';
import type { Town } from '../../town';
import { applyFor, jobSeenBy } from '../../views/job';
import { isClosed, jobOf } from './jobs';
import { openingOf, roomOf } from './rooms';

function apply(town: Town, job: StoredJob, tutorId: string, text: string): JobApply {
  if (isClosed(job)) throw new Refusal('마감된 공고예요.');
  const known = applyFor(town, job.id, tutorId);
  // Two kinds of known room get past this: one without `apply_at`, and one that the tutor has
  // left.
  if (known?.apply_at && !known.hasLeft) throw new Refusal('이미 지원한 공고예요.');

  // The time is taken once, so that the letter, the message and the room agree on it.
  const [createdAt, letterId] = [new Date().toISOString(), town.nextId()];
  town.jobLetters.add({ id: letterId, tutorId, text, createdAt });
  const room =
    known ??
    town.jobApplies.add({
      id: town.nextId(),
      tutorId,
      jobOfferId: job.id,
      apply_type: 'tutor',
      lastReadId: 0,
      isAlarmed: true,
      isBookmarked: false,
      hasLeft: false,
      messages: [],
    });
  const message = { id: town.nextId(), user_id: tutorId, message: openingOf(job.id, text) };
  room.messages.push({ ...message, send_at: createdAt });
  // Opens a left room again. The tutor's own opening message is marked as read with it.
  return Object.assign(room, { apply_at: createdAt, hasLeft: false, lastReadId: message.id });
}

function accept(town: Town, job: StoredJob, tutorId: string): JobApply {
  const offered = applyFor(town, job.id, tutorId);
  if (!offered) throw new Refusal('학원에서 제안을 거두었어요.');
  if (isClosed(job)) throw new Refusal('마감된 공고예요.');
  // Accepting twice keeps the first time, so a repeated call changes nothing.
  offered.apply_at ??= new Date().toISOString();
  return offered;
}

/**
 * ISO times sort as text; a room without messages gives an empty string and so comes last in the
 * list.
 */
const saidAt = ({ messages }: JobApply) => messages.at(-1)?.send_at ?? '';

function letterOf({ town, query }: Call): JobLetter {
  const letter = town.jobLetters.get(query.text('applyId'));
  if (letter?.tutorId !== query.text('tutorId')) throw new Refusal('지원서를 찾을 수 없어요.');
  return letter!;
}

export const applicationOperations: Operations = {
  'POST /velmoacademyApply/apply': ({ town, query, whole }) => {
    const job = jobOf(town, query.text('job_offer_id'));
    const { id: tutorId } = town.member(query.text('tutor_id'));
    const { content_apply } = whole<{ content_apply: { apply_introduce?: string } }>();
    const { id, apply_at } =
      query.text('is_accept') === '1'
        ? accept(town, job, tutorId)
        : apply(town, job, tutorId, content_apply?.apply_introduce ?? '');
    // The answer holds the same result twice, at the top and under `data`.
    const result = { chat_room_id: id, apply_at };
    return { ...result, data: result };
  },
  'GET /velmoacademyApply': ({ town, query }) => ({
    apply_list: town.jobApplies
      .filter((one) => one.tutorId === query.text('tutor_id') && !one.hasLeft)
      .filter(
        ({ jobOfferId, tutorId }) =>
          !town.hasMark(town.blocks, tutorId, town.jobOffers.get(jobOfferId)?.academyId),
      )
      .sort((a, b) => saidAt(b).localeCompare(saidAt(a)))
      .map((one) => ({
        apply_id: one.id,
        apply_type: one.apply_type,
        apply_at: one.apply_at,
        job_offer: jobSeenBy(town, town.jobOffers.get(one.jobOfferId)!, one.tutorId),
        chat_room: roomOf(town, one),
      })),
  }),
  'GET /velmoacademyApply/myList': ({ town, query }) => ({
    data: {
      list: town.jobLetters
        .filter(({ tutorId }) => tutorId === query.text('tutorId'))
        .filter(({ title }) => query.text('type') !== 'bookmark' || !!title)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
        .map(({ id, text, createdAt, title }) => ({
          apply_id: id,
          apply_introduce: text,
          created_at: createdAt,
          is_bookmarked: !!title,
        })),
    },
  }),
  'PATCH /velmoacademyApply/bookmark': (call) => {
    // The title is the bookmark itself: the list calls a letter bookmarked when it has one, so
    // switching off clears it.
    letterOf(call).title = call.query.flag('state') ? call.body<string>('title') : undefined;
  },
};
