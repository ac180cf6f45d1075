import { OFFICIAL } from '../chats';
import type { Told } from './tell';

/** 선생님들에게: parents write, tutors answer. */
export const parentBoard: Told[] = [
  {
    by: '301',
    hoursAgo: 4,
    ment: '중2 아들이 과외 선생님 오시는 날만 책상을 치워요. 선생님 효과가 대단합니다 ㅎㅎ\n다른 날도 치우게 하는 방법이 있을까요?',
    likes: 22,
    replies: [
      ['101', '매일 갈 수도 없고요 ㅎㅎ 치운 책상 사진을 저한테 보내달라고 해보세요!'],
      ['301', '오, 바로 해볼게요.'],
    ],
  },
  {
    by: '302',
    hoursAgo: 9,
    ment: '초5 아이가 영어책 읽기는 좋아하는데 단어 시험은 싫어해요. 단어를 안 외우고도 괜찮을까요?',
    likes: 9,
    replies: [
      [
        '102',
        '책에서 만난 단어를 문장째 옮겨 적는 것만으로도 충분한 나이예요. 시험지보다 "오늘의 문장" 공책을 추천해요. 중학교 올라가기 반년 전부터 조금씩 외우면 됩니다.',
      ],
      ['107', '저도 그렇게 컸어요!'],
    ],
  },
  {
    by: '334',
    hoursAgo: 15,
    ment: '교재 공동구매 하실 분~~ 오늘까지만 받아요!!',
    photos: ['books'],
  },
  {
    by: '333',
    hoursAgo: 29,
    ment: '선생님이 자주 바뀌어서 아이가 힘들어해요. 오래 함께할 선생님을 찾으려면 처음에 무엇을 여쭤보면 좋을까요?',
    likes: 17,
    replies: [
      ['104', '졸업이나 군대, 교환학생 계획을 먼저 물어보셔도 괜찮아요. 실례가 아닙니다.'],
      ['116', '수업이 없는 날 연락해도 되는지도요. 답을 들으면 어떤 분인지 보여요.'],
      ['303', '저도 배워갑니다.'],
    ],
  },
  {
    by: OFFICIAL,
    hoursAgo: 24 * 2,
    ment: '과외를 시작하기 전에 안심결제를 확인해보세요. 수업이 끝난 만큼만 선생님께 전해져요.',
    isNotice: true,
    likes: 5,
  },
  {
    by: '332',
    hoursAgo: 24 * 4,
    ment: '시험 끝난 날 선생님이 아이에게 보내주신 편지예요. 집 냉장고에 붙여두었습니다.',
    photos: ['note', 'drawing'],
    likes: 46,
  },
  {
    by: '313',
    hoursAgo: 24 * 9,
    ment: '스마트폰은 수업 중에 어디에 두는 게 좋을까요?',
    likes: 3,
    replies: [['106', '저는 제 것도 같이 거실에 둡니다.']],
  },
];

/** 엄마살롱, by its salons. Some of them are still empty. */
export const salonPosts: Told[] = [
  {
    by: '301',
    themeId: 1,
    hoursAgo: 2,
    title: '대치동 저녁 9시, 아이 데리러 갈 때 어디에 주차하세요?',
    ment: '학원 끝나는 시간이 다 같아서 30분을 돌았어요. 도서관 뒤쪽은 요즘 어떤가요?',
    likes: 14,
    replies: [
      ['333', '은마사거리는 포기했고 한 정거장 걸어오라고 했어요. 걸으면서 이야기도 하고 좋아요.'],
      ['332', '저는 아이랑 편의점에서 만나요 ㅎㅎ'],
    ],
  },
  {
    by: '333',
    themeId: 1,
    hoursAgo: 10,
    title: '중학교 배정 발표 난 분들',
    ment: '저희는 2지망이에요. 친한 친구랑 떨어져서 아이가 시무룩한데, 첫 학기에 어떻게 적응했는지 이야기 나눠주세요.\n\n입학 설명회에서 들은 내용도 정리해둘게요.\n- 동복은 넉넉한 치수로\n- 첫 주는 오전 수업\n- 방과후 신청은 둘째 주 월요일',
    likes: 33,
    best: '중학교 배정 첫 주, 미리 알면 좋은 것',
    replies: [
      ['301', '저희 큰애도 2지망이었는데 일주일 만에 단짝이 생겼어요.'],
      ['331', '정리 감사해요! 동복 꿀팁이네요.'],
    ],
  },
  {
    by: '334',
    themeId: 1,
    hoursAgo: 16,
    title: '공구 마감 임박!!!',
    ment: '오늘 안 사면 후회해요',
    photos: ['books'],
  },
  {
    by: OFFICIAL,
    themeId: 1,
    hoursAgo: 24 * 2,
    title: '살롱에 오신 것을 환영해요',
    ment: '같은 동네 부모님들이 편하게 이야기하는 곳이에요. 연락처는 나누지 말아 주세요.',
    isNotice: true,
    likes: 19,
  },
  {
    by: '332',
    themeId: 1,
    hoursAgo: 24 * 3,
    title: '아빠도 껴도 되나요',
    ment: '이름은 엄마살롱이지만… 도하 도시락은 제가 쌉니다.',
    photos: ['lunch'],
    likes: 62,
    best: true,
    replies: [
      ['301', '대환영입니다!'],
      ['333', '깍두기 직접 담그셨어요?'],
      ['332', '그건 어머니가…'],
    ],
  },
  {
    by: '331',
    themeId: 2,
    hoursAgo: 6,
    title: '석촌호수 한 바퀴 같이 걸으실 분',
    ment: '아이 학원 간 두 시간, 카페 말고 걸어요.',
    photos: ['sunset'],
    likes: 28,
    replies: [['303', '화요일이면 저도요!']],
  },
  {
    by: '303',
    themeId: 2,
    hoursAgo: 24 * 5,
    title: '받아쓰기 급수표 아직도 있네요',
    ment: '제가 하던 거랑 똑같아요 ㅋㅋ',
    likes: 7,
  },
  {
    by: '315',
    themeId: 5,
    hoursAgo: 24 * 8,
    title: '판교 도서관 자리 잡기',
    ment: '토요일 9시 전이면 창가에 앉을 수 있어요.',
    photos: ['books'],
    likes: 11,
  },
];
