/*
 * Builds the tree of study categories from an indented outline, once, when the module loads. Two
 * spaces of indent make one level. The same pass fills the tree and the paths by number, so the
 * map has to exist before grow is called.
 */
import type { LearningContentCategory } from '@/records/codes';

/** Number 4 holds what is for members of the first level and above. */
const outline = `
1 고등
  11 고등국어
    111 내신
      1111 문학
        11111 현대시
        11112 고전시가
        11113 소설
      1112 문법
        11121 음운
        11122 문장 성분
    112 수능
      1121 비문학
        11211 인문
        11212 과학·기술
  12 고등영어
    121 교과서
    122 수능
  13 고등수학
    131 개념·유형
      1311 수학Ⅰ
        13111 지수와 로그
        13112 수열
      1312 미적분
        13121 극한
        13122 적분
    132 기출
    7650 쌍둥이문제
  14 고등과학
2 중등
  21 중등국어
  22 중등영어
    221 내신
    222 듣기
  23 중등수학
    231 개념·유형
    7649 쌍둥이문제
    7651 유사문제
3 초등
  31 초등수학
  32 초등영어
5 입시
  51 입시자료
    511 학생부
    512 면접
    513 논술
6 학평/모평
  61 고1
  62 고2
  63 고3
4 멤버십전용
  41 멤버십전용 국어
  42 멤버십전용 수학
    421 중등
    422 고등
      4221 공통수학
      4222 기하
`;

/**
 * Filled by grow. Callers of pathTo must pass a number from the outline, as there is no fallback
 * for others.
 */
const paths = new Map<number, LearningContentCategory[]>();

/** A category and those above it, the widest first. */
export const pathTo = (id: number) => paths.get(id)!;

function grow() {
  const top: LearningContentCategory[] = [];
  const open: LearningContentCategory[] = [];
  for (const [, indent, number, name] of outline.matchAll(/^( *)(\d+) (.+)$/gm)) {
    const id = Number(number);
    // Cuts the open branch back to the ancestors of this line. Before 1112, indented by six, it
    // holds 1, 11, 111, 1111 and 11113; cut to three, it ends in 111, the parent. A line may go
    // only one level deeper than the one before it, or the branch would have gaps.
    open.length = indent.length / 2;
    const parent = open.at(-1);
    const category: LearningContentCategory = {
      primaryKeyId: number,
      id,
      parentId: parent?.id,
      name,
      depth: open.length + 1,
      isHot: id === 1,
      isNew: id === 6,
      categories: [],
    };
    (parent?.categories ?? top).push(category);
    open.push(category);
    // A copy, because open goes on changing with the lines that follow.
    paths.set(id, [...open]);
  }
  return top;
}

export const categories = grow();
