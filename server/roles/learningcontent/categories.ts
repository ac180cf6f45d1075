import type { LearningContentCategory } from '@/records/codes';

const category = (
  id: number,
  name: string,
  children: [id: number, name: string][] = [],
  marks: { isHot?: boolean; isNew?: boolean } = {},
): LearningContentCategory => {
  const row = (own: number, title: string, depth: number, parentId?: number) => ({
    primaryKeyId: String(own),
    id: own,
    parentId,
    name: title,
    depth,
    isHot: false,
    isNew: false,
    categories: [] as LearningContentCategory[],
  });
  return {
    ...row(id, name, 1),
    ...marks,
    categories: children.map(([own, title]) => row(own, title, 2, id)),
  };
};

/** Number 4 is the one that the app opens as the members' own shelf. */
export const categories: LearningContentCategory[] = [
  category(1, '국어', [
    [11, '문학'],
    [12, '비문학'],
  ]),
  category(
    2,
    '영어',
    [
      [21, '내신'],
      [22, '수능'],
    ],
    { isNew: true },
  ),
  category(
    3,
    '수학',
    [
      [31, '중등'],
      [32, '고등'],
    ],
    { isHot: true },
  ),
  category(4, '회원전용'),
  category(5, '과학', [[51, '통합과학']]),
  category(6, '입시자료'),
];
