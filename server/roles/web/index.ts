/*
 * Serves the web pages that go with the app. Apart from the identity check and the viewer, the
 * routes are fixed pages built by page, which answer the same for any id or name in the path. The
 * identity check is the middle step of a phone check: it looks up the log entry that the user role
 * wrote at the start, and its form sends the token and the chosen outcome on to the return address
 * stored there.
 */
import type { Operations } from '../../call';
import { document, escaped, form, page } from './pages';

interface CheckForm {
  token_version_id: string;
}

export const web: Operations = {
  'POST /identity/check': ({ town, whole }) => {
    // It must be the token under which the check was logged, or no entry is found.
    const { token_version_id: token } = whole<CheckForm>();
    const asked = town.logs.find((entry) => entry.kind === 'identity' && entry.token === token);
    // The pressed button decides the outcome. The third one depends on the check, because a
    // child's fails on the parent's own number and a member's on somebody else's.
    return form({
      title: '본인인증',
      text: asked?.isOfChild
        ? '자녀 명의의 휴대폰으로 인증해주세요.'
        : '본인 명의의 휴대폰으로 인증해주세요.',
      action: String(asked?.returnAddress ?? ''),
      fields: { token: token ?? '' },
      buttons: [
        { name: 'outcome', value: 'passed', title: '인증하기' },
        { name: 'outcome', value: 'under_14', title: '만 14세 미만' },
        asked?.isOfChild
          ? { name: 'outcome', value: 'own_phone', title: '부모님 번호로 인증' }
          : { name: 'outcome', value: 'other_phone', title: '다른 번호로 인증' },
      ],
    });
  },
  'GET /faq': page('자주 묻는 질문', '궁금한 점을 찾아보세요.'),
  'GET /tax': page('세금 신고 안내', '선생님의 세금 신고를 도와드려요.'),
  'GET /tutor/s/:id': page('선생님 소개서', '앱에서 선생님의 소개서를 확인해보세요.'),
  'GET /tutee/:id': page('과외 모집공고', '앱에서 모집공고를 확인해보세요.'),
  'GET /academy/offer/info/:id': page('학원 채용공고', '앱에서 채용공고를 확인해보세요.'),
  'GET /community/:id': page('커뮤니티', '앱에서 이어서 읽어보세요.'),
  'GET /content/partner/product/:id': page('제휴 상품', '선생님 전용 혜택을 만나보세요.'),
  'GET /content/partner/:id': page('문제은행', '쌍둥이문제와 유사문제를 찾아보세요.'),
  'GET /webview/content/partner/:id': page('이용권 구매', '웹사이트에서 이용권을 구매해주세요.'),
  'GET /partner/:name': page('제휴사 홈페이지', '제휴사의 서비스를 만나보세요.'),
  'GET /viewer': ({ town, query }) => {
    // As pictures: a browser shows no PDF within a page that may not do everything.
    const [, drawn = '', id = ''] =
      /^(.*\/file\/(\d+))\/file\.pdf$/.exec(query.text('url') ?? '') ?? [];
    // A picture covers two pages: 5 pages give 3 spreads, asked for as pages 1, 3 and 5. A file
    // that isn't found counts as 0 pages and leaves the body without pictures.
    const spreads = Math.ceil((town.files.get(id)?.pageCount ?? 0) / 2);
    // The address up to the file's number comes from the query, hence the escaping within src.
    const pictures = Array.from(
      { length: spreads },
      (_, i) => `<img src="${escaped(drawn)}/pages/${i * 2 + 1}" alt="" style="width:100%" />`,
    );
    return document('문서 보기', pictures.join('\n  '));
  },
  'GET /customer-centre': page('고객센터', '무엇을 도와드릴까요?'),
  'GET /objection': page('이의 신청', '이용정지에 대한 의견을 남겨주세요.'),
  'GET /terms/service': page('이용약관', '벨모과외 서비스를 이용하는 조건과 절차를 정해요.'),
  'GET /terms/personal': page('개인정보 수집 및 이용동의', '어떤 정보를 왜 모으는지 알려드려요.'),
  'GET /terms/rules': page('벨모과외 표준규정', '선생님과 학부모님이 함께 지키는 약속이에요.'),
  'GET /terms/marketing': page('마케팅 정보 수신동의', '혜택과 소식을 먼저 받아보실 수 있어요.'),
  'GET /guide/:name': page('이용 가이드', '벨모과외를 더 잘 쓰는 방법을 알려드려요.'),
  'GET /lectures': page('인터넷 강의', '집에서 듣는 강의를 만나보세요.'),
  'GET /store/ios': page('앱 스토어', '최신 버전으로 업데이트해주세요.'),
  'GET /store/android': page('플레이 스토어', '최신 버전으로 업데이트해주세요.'),
};
