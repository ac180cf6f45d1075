import type { Operations } from '../../call';
import { page } from './pages';

export const web: Operations = {
  'GET /faq': page('자주 묻는 질문', '궁금한 점을 찾아보세요.'),
  'GET /tax': page('세금 신고 안내', '선생님의 세금 신고를 도와드려요.'),
  'GET /tutor/s/:id': page('선생님 소개서', '앱에서 선생님의 소개서를 확인해보세요.'),
  'GET /tutee/:id': page('과외 모집공고', '앱에서 모집공고를 확인해보세요.'),
  'GET /community/:id': page('커뮤니티', '앱에서 이어서 읽어보세요.'),
  'GET /customer-centre': page('고객센터', '무엇을 도와드릴까요?'),
  'GET /store/ios': page('앱 스토어', '최신 버전으로 업데이트해주세요.'),
  'GET /store/android': page('플레이 스토어', '최신 버전으로 업데이트해주세요.'),
};
