/*
 * Holds the sample texts of the writing guides, one list for each field that a user writes. An
 * entry pairs a finished text with, in some cases, a template that keeps its wording and labels.
 * The lists are plain constants, and the pay texts are put together by a helper so that sample and
 * template share one layout. samples.test.ts compares each filled template with its sample, so the
 * two have to be edited together.
 */
import type { WritingGuide } from './params';

/**
 * Figures become zeros and words become bracketed hints: '주 2회 2시간, 월 40만원' turns into '주 0회 0시간,
 * 월 00만원'.
 */
export const simpleIntroduction: WritingGuide[] = [
  {
    name: '수업료 안내형',
    description: '주 2회 2시간, 월 40만원에 수업해요.\n첫 시범수업은 무료로 진행합니다!',
    template: '주 0회 0시간, 월 00만원에 수업해요.\n첫 시범수업은 무료로 진행합니다!',
  },
  {
    name: '성격/경력 어필형',
    description: '꼼꼼하고 다정한 성격으로, 학원에서 3년 동안 중등 수학을 가르쳤어요.',
    template: '[성격] 성격으로, 학원에서 0년 동안 [과목]을 가르쳤어요.',
  },
  {
    name: '일정 조율형',
    description:
      '월, 수, 금 저녁에 수업이 가능해요.\n다른 요일도 편하게 말씀해주시면 조율해볼게요.',
    template: '[요일] 저녁에 수업이 가능해요.\n다른 요일도 편하게 말씀해주시면 조율해볼게요.',
  },
];

/**
 * Holds no particulars, so sample and template can both begin with it.
 */
const mayChange = '* 학생의 수준에 따라 커리큘럼은 달라질 수 있어요.';

/**
 * The continuation lines of these literals start at the left margin, because any indentation would
 * become part of the text. A template line stops after its colon, and the label before ' :' must
 * equal that of the sample.
 */
export const subjectDescription: WritingGuide[] = [
  {
    name: '수준별 커리형',
    description: `${mayChange}

[상위권]
- 대상 : 모의고사 1~2등급 학생
- 목표 : 고난도 문항 풀이로 안정적인 1등급

[중위권]
- 대상 : 모의고사 3~4등급 학생
- 목표 : 자주 틀리는 유형을 정리해 한 등급 올리기

[하위권]
- 대상 : 개념이 아직 낯선 학생
- 목표 : 교과서 개념을 스스로 설명할 수 있게 되기`,
    template: `${mayChange}

[상위권]
- 대상 :
- 목표 :

[중위권]
- 대상 :
- 목표 :

[하위권]
- 대상 :
- 목표 :`,
  },
  {
    name: '항목별 커리형',
    description: `${mayChange}

- 듣기 : 매일 한 회씩 듣고 받아쓰며 놓친 소리를 찾아요.
- 어휘 : 하루 30개를 외우고 수업 시작 10분 동안 확인해요.
- 독해 : 한 지문을 문장 구조와 흐름, 근거 찾기까지 세 번 읽어요.`,
    template: `${mayChange}

- 듣기 :
- 어휘 :
- 독해 :`,
  },
  {
    name: '간략 커리형',
    description: `* 내신 3등급 이하 학생에게 잘 맞는 수업이에요.

- 목표 : 다음 시험에서 한 등급 올리기
- 수업 구성 : 숙제 확인 20분, 개념 40분, 문제 풀이 60분
- 교재 : 학교 교과서와 직접 만든 유형별 문제지`,
    template: `* [수준] 학생에게 잘 맞는 수업이에요.

- 목표 :
- 수업 구성 :
- 교재 :`,
  },
];

export const classDescription: WritingGuide[] = [
  {
    name: '수업방식 안내형',
    description: `■ 수업은 학생의 집이나 가까운 스터디카페에서 진행해요.
■ 설명을 들은 뒤에는 학생이 저에게 다시 설명해보는 시간을 가져요.
■ 숙제는 하루 30분이면 끝낼 수 있는 만큼만 내드려요.
■ 매달 마지막 수업이 끝나면 학부모님께 학습 상황을 정리해 알려드려요.`,
  },
  {
    name: '간단 나열형',
    description: '◆ 수업 시간 지키기\n◆ 숙제는 매번 확인하기\n◆ 모르는 것은 바로 질문하기',
  },
];

export const onlineClassDescription: WritingGuide[] = [
  {
    name: '간략 설명 제공형',
    description: `[수학 / 1시간 30분 / 화상 프로그램]
- 준비물 : 태블릿과 필기구
- 수업 전 : 숙제 사진을 미리 보내주세요.
- 수업 후 : 판서를 파일로 정리해 보내드려요.`,
  },
  {
    name: '상세 설명 제공형',
    description: `[영어 / 2시간 / 화상 프로그램]
- 준비물 : 카메라가 있는 컴퓨터나 태블릿, 이어폰
- 교재 : 수업 하루 전에 파일로 보내드려요.
- 수업 전 : 지난 시간에 배운 단어를 10분 동안 시험 봐요.
- 수업 후 : 틀린 문제와 해설을 정리해 보내드려요.
- 수업료 : 대면과외보다 시간당 5,000원 저렴해요.
- 연결이 끊겨 수업이 늦어지면, 늦어진 시간만큼 더 진행해요.`,
  },
];

/**
 * A name is unique only within its list: '간단 나열형' also stands in classDescription.
 */
export const differentiation: WritingGuide[] = [
  {
    name: '상세목록 나열형',
    description: `제 수업은 세 가지가 달라요.

첫째, 학생마다 오답 노트를 만들어 드려요. 왜 틀렸는지를 유형별로 모아 같은 실수를 줄여요.

둘째, 수업이 없는 날에도 질문을 받아요. 늦어도 그날 밤까지는 답해드려요.

셋째, 시험 3주 전부터 학교별 기출문제로 준비해요. 시험 범위와 선생님의 출제 경향까지 함께 살펴요.`,
    template: '',
  },
  {
    name: '간단 나열형',
    description:
      '① 학생마다 만드는 오답 노트\n② 수업이 없는 날에도 받는 질문\n③ 학교별 기출문제로 하는 시험 준비',
  },
];

export const appeal: WritingGuide[] = [
  {
    name: '성적 오픈형',
    description:
      '1. 수능 국어 1등급\n2. 수능 수학 1등급\n3. 수능 영어 1등급\n4. 고등학교 내신 평균 1.4등급',
  },
  {
    name: '경력 강조형',
    description: `[과외 경력]
- 고2 수학, 1년 6개월 (4등급에서 2등급으로)
- 중3 영어, 10개월 (72점에서 94점으로)

[학원 경력]
- 동네 수학학원 보조 강사 1년`,
  },
  {
    name: '경력 변론 혼합형',
    description: `- 중등 수학 과외 2년
- 초등 공부방 봉사 1년

저도 중학교 때까지는 수학을 가장 어려워했어요. 그래서 학생이 어디에서 막히는지 잘 알아요. 혼내기보다 함께 길을 찾는 선생님이 되겠습니다.`,
  },
];

/**
 * The fees and hourly rates arrive as finished text and nothing is calculated here, so the caller
 * must keep them in step. Two lessons a week over 4 weeks are 8 lessons of 2 hours, or 16 hours.
 */
const pay = (
  middle: string,
  hour: string,
  child: string,
  childHour: string,
) => `[주 2회, 회당 2시간 기준]
- 중등, 고등 : 4주(8회) ${middle} (시급 ${hour})
- 초등 : 4주(8회) ${child} (시급 ${childHour})`;
/**
 * 480,000 / 16 = 30,000 and 400,000 / 16 = 25,000.
 */
const samplePay = pay('48만원', '30,000원', '40만원', '25,000원');
const blankPay = pay('00만원', '00,000원', '00만원', '00,000원').replace(
  '주 2회, 회당 2시간',
  '주 0회, 회당 0시간',
);

/**
 * All three samples start with samplePay. The fee test expects exactly two amounts of the form
 * '(8회) 48만원 (시급 30,000원)' in each, so an added line must not take that form.
 */
export const payDescription: WritingGuide[] = [
  { name: '기본형', description: samplePay, template: blankPay },
  {
    name: '시범수업 제공형',
    description: `${samplePay}\n- 시범수업 : 1시간 10,000원`,
    template: `${blankPay}\n- 시범수업 : 0시간 00,000원`,
  },
  {
    name: '교통비 청구형',
    description: `${samplePay}\n- 강남구 밖의 지역은 교통비가 추가돼요. 자세한 금액은 상담할 때 알려드릴게요.`,
    template: `${blankPay}\n- [지역] 밖의 지역은 교통비가 추가돼요. 자세한 금액은 상담할 때 알려드릴게요.`,
  },
];

/**
 * The hours may be blanked as zeros or left out altogether, since the frame test looks only at
 * what stands before ' :'.
 */
export const schedule: WritingGuide[] = [
  {
    name: '간략형',
    description: '평일 : 오후 6시부터 10시까지\n주말 : 오전 10시부터 오후 5시까지',
    template: '평일 : 오후 0시부터 0시까지\n주말 : 오전 0시부터 오후 0시까지',
  },
  {
    name: '시간표 제공형',
    description: `월 : 18시~22시 가능
화 : 18시~20시 가능, 20시 이후 마감
수 : 18시~22시 가능
목 : 마감
금 : 19시~22시 가능
토 : 10시~15시 가능
일 : 마감`,
    template: '월 : \n화 : \n수 : \n목 : \n금 : \n토 : \n일 : ',
  },
];
