/*
 * Holds the codes of the community boards and the texts shown for them. A text table has an entry
 * for every board, and `getCommunityTexts` picks from whichever table it is given. The remaining
 * constants name the cases of an empty list and of deleting, blocking and reporting.
 */
import type { CommunityType } from '@/records/community';

import { type Code, labelOf } from './labelOf';

/**
 * Two keys stand for `tutor_parent`, so code that goes through the values meets that board twice.
 * `satisfies` rejects a code that is no `CommunityType`, yet leaves the literal types intact.
 */
export const COMMUNITY_TYPE = {
  SALON: 'salon',
  VOTE: 'vote',
  TUTOR: 'tutor',
  MENTORING: 'mentoring',
  TUTOR_PARENT: 'tutor_parent',
  PARENT_TUTOR: 'tutor_parent',
  TUTEE: 'tutee',
  LEARNING_SUGGESTION: 'learning_suggestion',
} as const satisfies Record<string, CommunityType>;

/** A text for each board. One that goes without says so, and none is forgotten. */
export type CommunityTexts = Readonly<Record<CommunityType, string | undefined>>;

export const COMMUNITY_TYPE_TITLE: CommunityTexts = {
  salon: '엄마살롱',
  vote: '투표게시판',
  tutor: '선생님 광장',
  mentoring: '멘토링',
  tutor_parent: '선생님들에게',
  tutee: '학생 광장',
  learning_suggestion: undefined,
};

/**
 * The empty text of `vote` is still a string, unlike the undefined title of `learning_suggestion`
 * above.
 */
export const COMMUNITY_WRITE_PLACEHOLDER: CommunityTexts = {
  salon:
    '# 살롱 회원들과 다양한 정보를 공유하거나 고민을 상담해보세요.\n\n# 연락처 등 개인정보 공유 및 요청, 라운지의 특성과 맞지 않는 글을 게시하셨을 경우 글 삭제 및 서비스 이용이 제한될 수 있어요.',
  vote: '',
  tutor:
    '벨모과외에서 활동 중인 선생님들과 다양한 정보를 공유하거나 궁금한 점 또는 고민에 대해 자유롭게 대화해 보세요.\n단, 연락처 공유나 타 서비스를 통해 과외를 구하는 방법 등에 대한 언급은 하지 말아 주세요.',
  tutor_parent: '선생님들께 바라는 점이나 궁금했던 것을 작성해보세요.',
  tutee: '내용을 입력하세요.',
  mentoring: '어려운 문제가 있으신가요?\n선생님들에게 모르는 문제를 질문해보세요!',
  learning_suggestion: '내용을 입력해주세요',
};

export const COMMUNITY_LIST_EMPTY_CASE = {
  SEARCH: 'search',
  MY_WRITE: 'my_write',
  MY_REPLY: 'my_reply',
  MY_SCRAP: 'my_scrap',
  BEST: 'best',
  GALLERY: 'gallery',
} as const;

/**
 * Posts and replies have separate codes for the same action, so one value tells both what is done
 * and to what.
 */
export const COMMUNITY_REPORT_BLOCK_CASE = {
  DELETE: 'delete',
  BLOCK: 'block',
  REPORT: 'report',
  REPLY_REPORT: 'reply_report',
  REPLY_BLOCK: 'reply_block',
  REPLY_DELETE: 'reply_delete',
  UNBLOCK: 'unblock',
  UNBLOCK_REPLY: 'unblock_reply',
} as const;

/**
 * A board whose entry is undefined gives undefined, so callers have to provide for a missing text.
 */
export const getCommunityTexts = (texts: CommunityTexts, type: Code) => labelOf(texts)(type);
