import { settings } from '@/settings';

import type { CommunityTexts } from './community';
import type { Id } from './ids';
import { type Code, labelOf } from './labelOf';
import { generateShareMyTutorItemCode, generateShareTutorItemCode } from './shareCodes';

const host = settings.servers.WebServer;

/** Callers append the values of the query. */
export const FAQ_WEB_URL = `${host}/faq?`;
export const TAX_WEB_URL = `${host}/tax?`;
export const LEARNING_CONTENT_VUDU_DETAIL_PURCHASE_WEB_URL = `${host}/webview/content/partner/2?`;
/** What the web site calls the partner of that page. */
export const MATH_BANK_CATEGORY = 'zavur';

export const SHARING_WEB_URL_COMMUNITY = `${host}/community/`;
export const SHARING_WEB_URL_REQUEST = `${host}/content/request/`;
export const SHARING_WEB_URL_REQUEST_DETAIL = `${host}/tutee/`;

const SHARING_WEB_URL_TUTOR = `${host}/tutor/s/`;

/** The address by which tutors show their own introduction around. */
export const getSHARING_WEB_URL_MY_TUTOR = (userId: Id) =>
  `${SHARING_WEB_URL_TUTOR}${userId}?my=${generateShareMyTutorItemCode(userId)}`;

/** The address by which others share an introduction. */
export const getSHARING_WEB_URL_TUTOR = (userId: Id) =>
  `${SHARING_WEB_URL_TUTOR}${userId}?share=${generateShareTutorItemCode(userId)}`;

export const getSHARING_WEB_URL_REQUEST_DETAIL = (requestId: Id) =>
  `${SHARING_WEB_URL_REQUEST_DETAIL}${requestId}?share=1`;

/** The page of a job at an academy. */
export const getSHARING_WEB_URL_JOB_OFFER = (jobOfferId: Id) =>
  `${settings.academyWeb}/offer/info/${jobOfferId}`;

const postPage = labelOf({
  mentoring: `${SHARING_WEB_URL_COMMUNITY}tutee/mentoring/`,
  tutor_parent: `${SHARING_WEB_URL_COMMUNITY}parent/tutor/`,
  tutee: `${SHARING_WEB_URL_COMMUNITY}tutee/square/`,
  salon: `${SHARING_WEB_URL_COMMUNITY}parent/salon/`,
  learning_suggestion: SHARING_WEB_URL_REQUEST,
  tutor: undefined,
  vote: undefined,
} satisfies CommunityTexts);

/** The address of a post; a board without pages on the web gives the query alone. */
export function getSHARING_WEB_URL_COMMUNITY(postId: Id, type: Code, themeId?: Id): string {
  const page = postPage(type);
  if (!page) return '?share=1';
  return `${page}${postId}?${type === 'salon' ? `themeId=${themeId}&` : ''}share=1`;
}
