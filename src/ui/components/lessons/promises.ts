import { AppAssets } from '@/theme/assets';

const { vote, cashback, review, trophyup } = AppAssets.images.illustration;

/** What the service promises a student or parent whose lessons it knows of. */
export const promises = (payback: string) => [
  { picture: vote, text: '수업에 문제가 생겼을 때, 벨모과외에서 도와드릴 수 있어요.' },
  { picture: cashback, text: payback },
  { picture: review, text: '후기를 작성하시면 첫 달 과외비의 0.5%를 추가로 페이백 해드려요.' },
  { picture: trophyup, text: '벨모과외 멤버십 점수가 오르고, 여러 혜택을 받을 수 있게 돼요.' },
];

export const PAYBACK_TO_ACCOUNT = '입력하신 계좌로 첫 달 과외비의 0.5%를 페이백 해드려요.';
