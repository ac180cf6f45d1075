/*
 * Holds the texts and pictures of the welcome slides, one list for tutees and parents and two for
 * tutors. The second tutor list is derived from the first when the module loads, so a change to
 * the first reaches both. The lists are plain data, and the line breaks inside the texts are part
 * of what is shown.
 */
import { AppAssets } from '@/theme/assets';
import type { SizedImageProps } from '@/ui/components/images/SizedImage';

export interface Slide {
  picture: SizedImageProps['source'];
  title: string;
  /**
   * A phrase in `marked` occurs here letter for letter and crosses no line break; keep it so when
   * rewording.
   */
  text: string;
  /** Phrases of the text that stand out, in their order. */
  marked?: string[];
}

const pictures = AppAssets.images.illustration._240;

export const tuteeParentsSlides: Slide[] = [
  {
    picture: pictures.talk,
    title: '벨모과외 선생님들이 보내는\n맞춤과외 제안받기',
    text: '이제부터 벨모과외 선생님들에게 맞춤 과외 제안을\n받아볼 수 있어요.\n채팅 목록에 새로운 채팅이 있는지 확인해보세요.',
  },
  {
    picture: pictures.send,
    title: '벨모과외 선생님들에게\n내가 먼저 과외 상담 요청하기',
    text: '내가 먼저 원하는 선생님에게 과외 상담을\n요청할 수 있어요.',
  },
  {
    picture: pictures.handshake,
    title: '과외를 구하고 정식 과외 등록하기',
    text: '과외를 구하고 첫 수업일로부터 7일 이내에 선생님과의\n채팅창에서 [이 선생님으로 결정] 버튼을 눌러 과외를\n정식으로 등록해 주시면 문제가 생겼을 때\n지원 받으실 수 있고, 특별한 혜택을 받으실 수 있어요!',
    marked: ['첫 수업일로부터 7일 이내', '[이 선생님으로 결정] 버튼'],
  },
  {
    picture: pictures.addinfo,
    title: '더 좋은 선생님 만나기',
    text: '상세조건을 많이 입력할수록\n더 좋은 선생님을 만날 확률이 높아져요.\n\n입력을 원하지 않으시면 입력하지 않아도 괜찮아요.',
  },
];

/**
 * The particle lands right after the number: '의' gives "25%의" and '를' gives "25%를", and the rest
 * stays the same.
 */
const usageFee = (particle: '의' | '를') =>
  `성사된 과외마다 수업 시작일 전까지 성사등록을\n진행해 주셔야 하며, 각 과외별 첫 달 과외비의 25%${particle}\n이용요금으로 받고 있어요.`;

/**
 * The fee slide has to stay third, since newTutorSlides swaps the text at index 2 whatever slide
 * stands there.
 */
export const tutorSlides: Slide[] = [
  {
    picture: pictures.handshake,
    title: '가입비 없이 쉬운 과외구하기',
    text: '벨모과외는 가입비 없이 이용이 가능하도록 하여\n선생님들의 진입장벽을 낮췄어요.',
  },
  {
    picture: pictures.graduate,
    title: '신원/학력인증하고 과외 직접제안',
    text: '신원 및 학력인증을 완료하면 원하는 학생에게\n과외를 직접 제안할 수 있어요.',
  },
  {
    picture: pictures.wallet,
    title: '벨모과외를 통해 과외가 성사되면!',
    text: usageFee('의'),
  },
  {
    picture: pictures.talk,
    title: '확인해주세요!',
    text: '학생/학부모님과의 서비스 내 대화내역을 \n벨모과외에서 확인할 수 있으며, 과외 성사와 관련해서\n유의미한 대화가 이어진 경우 벨모과외 고객센터에서\n선생님께 확인차 연락을 드릴 수 있어요.',
  },
];

/** What a member learns who has become a tutor. */
export const newTutorSlides = tutorSlides.map((slide, index) =>
  index === 2 ? { ...slide, text: usageFee('를') } : slide,
);
