import type { Operations } from '../call';
import { page } from './web/pages';

export const consulting: Operations = {
  'GET /user/visit': ({ town, query }) => ({
    isVisited:
      town.logs.find(
        (entry) => entry.kind === 'predictor' && entry.userId === query.text('userId'),
      ) !== undefined,
  }),
};

const predictor = page('합격예측', '성적을 입력하면 지원 가능한 대학을 알려드려요.');

export const consultingweb: Operations = {
  'GET /calc/main': predictor,
  'GET /calc/my/grade': (call) => {
    call.town.log('predictor', { userId: call.query.text('userId') });
    return predictor(call);
  },
  'GET /calc/my/BackToApp': page('앱으로 돌아가기', '잠시만 기다려주세요.'),
};
