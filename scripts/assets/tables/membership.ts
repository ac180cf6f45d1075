import { type Drawing, type Ground } from '../draw';
import { poster } from '../text';

const card = (width: number, height: number, ground: Ground, title: string, motif = 'bus') =>
  poster(width, height, { ground, title, motifs: [`${motif} 62 60 56`] });

export const membership: Record<string, Drawing> = {
  busAdvertisement: card(375, 360, 'blue', '스타강사 버스광고'),
  busAdDetail: card(345, 118, 'blue', '버스광고'),
  busBanner: card(345, 94, 'mint', '대표 강사', 'woman-teacher-light'),
  busBanner2: card(345, 130, 'mint', '프로필 촬영', 'camera'),
  ...Object.fromEntries((['mint', 'blue', 'gray', 'mint', 'orange'] as const).map((ground, i) => [`nameCard${i + 1}`, card(120, 120, ground, '명함', 'identification-card')])),
  supremeClass: card(375, 458, 'orange', 'Supreme Class', 'crown'),
  prestigeClass: card(375, 440, 'purple', 'Prestige Class', 'crown'),
  premiumClass: card(375, 440, 'mint', 'Premium Class', 'crown'),
  supremeClassDetail1: card(375, 350, 'orange', 'Supreme', 'identification-card'),
  supremeClassDetail2: card(375, 350, 'orange', 'Supreme', 'identification-card'),
  prestigeClassDetail1: card(375, 360, 'purple', 'Prestige', 'identification-card'),
  prestigeClassDetail2: card(375, 360, 'purple', 'Prestige', 'identification-card'),
  premiumClassDetail1: card(375, 360, 'mint', 'Premium', 'identification-card'),
  premiumClassDetail2: card(375, 360, 'mint', 'Premium', 'identification-card'),
  interview1: { ...card(375, 360, 'blue', '인터뷰', 'newspaper'), file: 'newsInterview1' },
  interview2: { ...card(345, 230, 'blue', '인터뷰', 'newspaper'), file: 'newsInterview2' },
};
