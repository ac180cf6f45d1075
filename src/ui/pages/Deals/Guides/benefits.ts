/*
 * Holds the wording and pictures of the benefits guide as two constants of one shape, one for
 * tutors and one for students and parents. The guide page picks one and spreads each benefit into
 * a card, so the fields of a benefit are the props of that card.
 */
import { AppAssets } from '@/theme/assets';

import type { Benefit } from './BenefitCard';

/**
 * `banner` here is a group of pictures, while the `banner` of a guide is a single picture out of
 * that group.
 */
const { _60: pictures, banner } = AppAssets.images.illustration;

interface Guide {
  banner: Benefit['picture'];
  benefits: Benefit[];
  notes: string[];
}

export const forTutors: Guide = {
  banner: banner.lessonMatchingRegistration,
  benefits: [
    {
      picture: pictures.trophyup,
      title: '벨모과외 멤버십 및 랭킹 점수 제공',
      text: '벨모과외 멤버십과 랭킹이 상승하면 선생님 목록 상위에 노출될 확률이 높아져요!',
    },
    {
      picture: pictures.careercard,
      title: '벨모과외 경력 업데이트',
      text: '과외 경력이 많을수록 과외 문의율이 올라가요!',
    },
    {
      picture: pictures.bookcash,
      title: '학습자료실 5% 캐시 적립',
      text: '학습자료실의 유료 컨텐츠를 열람할 수 있는 캐시 5%를 적립해드려요.',
    },
  ],
  notes: [
    '모든 혜택은 납부하신 이용요금 기준으로 지급됩니다.',
    '당사의 사정에 의해 별도의 안내 없이 변경 될 수 있습니다.',
  ],
};

/**
 * Only the second benefit has a `highlight`, and it repeats a piece of that benefit's `text`
 * letter for letter, so a rewording of one belongs in the other too.
 */
export const forLearners: Guide = {
  banner: banner.lessonMatchingRegistrationBenefit,
  benefits: [
    {
      picture: pictures.cstalk,
      title: '벨모과외 분쟁/환불 도움 서비스 제공',
      text: '성사등록한 과외와 관련한 문제가 발생할 경우 고객센터에 연락주시면 도와드릴게요.',
    },
    {
      picture: pictures.diamond,
      title: '첫 달 수업료 0.5% 페이백',
      text: '첫 수업일 7일 이내에 성사등록을 진행해 주시면 첫 달 수업료의 0.5%를 현금으로 돌려드려요.',
      highlight: '첫 수업일 7일 이내',
    },
    {
      picture: pictures.bookcash,
      title: '학습자료실 캐시 2% 환급',
      text: '학습자료실의 유료 컨텐츠를 열람할 수 있는 캐시 2%를 적립해드려요.',
    },
  ],
  notes: [
    '모든 혜택은 수업료 기준으로 지급됩니다.',
    '본 혜택은 당사의 사정에 의해 별도의 안내 없이 조기 종료되거나 혜택이 변경 될 수 있습니다.',
  ],
};
