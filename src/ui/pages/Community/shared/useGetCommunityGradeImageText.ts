import type { CommunityGrade } from '@/records/community';
import { AppAssets } from '@/theme/assets';

const names: Record<CommunityGrade, string> = {
  bronze: '브론즈',
  silver: '실버',
  gold: '골드',
  platinum: '플래티넘',
  dia: '다이아',
  master: '마스터',
  challenger: '챌린저',
};

const isGrade = (grade: string): grade is CommunityGrade => Object.hasOwn(names, grade);

/** The picture and the name of a grade. Who has none yet has neither. */
export const useGetCommunityGradeImageText = (grade = '') =>
  isGrade(grade)
    ? { icon: AppAssets.images.icons.membership.ic20[grade], gradeText: names[grade] }
    : { icon: undefined, gradeText: '' };
