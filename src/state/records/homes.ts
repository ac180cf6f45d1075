/*
 * Makes one home for each kind of record and links them through `parts`, so that a record inside
 * another follows its own home. Each constant is read while the next ones are built, so a home has
 * to stand below those that its `parts` name.
 */
import type { ChatRoom } from '@/records/chat';
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import type { LessonTutor } from '@/records/tutor';

import { recordHome } from './recordHome';

export const members = recordHome<Member>('members', { thin: [] });
export const reviews = recordHome<LessonReview>('reviews');
export const requests = recordHome<LessonRequest>('requests', {
  parts: { user: members, reviews },
  thin: [],
});
export const tutors = recordHome<LessonTutor>('tutors', {
  parts: { user: members },
  thin: ['classInfo'],
});
export const classes = recordHome<EscrowClass>('classes');
export const transactions = recordHome<EscrowTransaction>('transactions', {
  parts: { classes, class_: classes },
});
export const offers = recordHome<LessonOffer>('offers', {
  parts: { request: requests, tutor: tutors, classes, transactions },
});
export const matchings = recordHome<LessonMatching>('matchings', {
  parts: { offer: offers, request: requests, class_: classes },
  idOf: ({ key }) => key,
});
export const rooms = recordHome<ChatRoom>('rooms', {
  parts: { lessonOffer: offers, members: { user: members } },
  // Type 'a' with id 3 gives the key 'a 3', and without a type the bare id serves. A missing id
  // stays undefined instead of ending up in a text.
  idOf: ({ id, moduleType }) => (moduleType && id !== undefined ? `${moduleType} ${id}` : id),
});
