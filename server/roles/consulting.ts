/*
 * Serves the predictor pages and tells whether a member has been there. The log links the two:
 * opening the grade page writes an entry, and the visit request looks for one with the member's
 * id.
 */
import type { Operations } from '../call';
import { document, page } from './web/pages';

export const consulting: Operations = {
  'GET /user/visit': ({ town, query }) => ({
    isVisited:
      town.logs.find(
        (entry) => entry.kind === 'predictor' && entry.userId === query.text('userId'),
      ) !== undefined,
  }),
};

/** Its button leads back to the app by the address that closes the page there. */
const predictor = () =>
  document(
    '합격예측',
    `<p>성적을 입력하면 지원 가능한 대학을 알려드려요.</p>
  <button onclick="location.pathname = location.pathname.replace(/calc.*/, 'calc/my/BackToApp')">닫기</button>`,
  );

export const consultingweb: Operations = {
  'GET /calc/main': predictor,
  'GET /calc/my/grade': (call) => {
    // The main page shows the same document without this entry, so opening it does not count as a
    // visit.
    call.town.log('predictor', { userId: call.query.text('userId') });
    return predictor();
  },
  'GET /calc/my/BackToApp': page('앱으로 돌아가기', '잠시만 기다려주세요.'),
};
