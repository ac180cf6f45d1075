import type { Operations } from '../../call';

const subjects = ['국어', '영어', '수학', '과학', '사회', '논술', '코딩', '미술', '음악', '체육'];

export const academy: Operations = {
  'GET /common/getSubject': () => ({
    data: { list_subject: subjects.map((name, i) => ({ code: String(i + 1), name })) },
  }),
  'GET /velmoacademyApply': () => ({ apply_list: [] }),
  'GET /velmoacademyAd/exposureList': () => ({ data: { list_job_offer: [] } }),
  'POST /velmoacademyAd/setAdExposure': () => {},
};
