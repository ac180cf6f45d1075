/*
 * Holds the choices of a lesson report and turns its stored values into Korean text. Contents are
 * stored as a JSON array of codes, homework as a single code; both are looked up in the lists
 * here. OTHER_CONTENT takes its code by position, so the last content type must keep index 4.
 */
import type { SessionReport } from '@/records/escrow';

/** What a lesson was about. */
export const sessionContentTypes = [
  { code: '8b0c2d52-3c22-4aac-8bce-0761fae610f9', name: '내신대비' },
  { code: 'c372070f-5106-406d-9cc4-1e1937d5b4c0', name: '문제풀이' },
  { code: '4d597e68-5bd6-43ba-940b-84317b841abe', name: '개념설명' },
  { code: '5bfe812d-2463-44fa-8583-58ea789b271d', name: '모의시험/테스트' },
  { code: '7ca9431b-376c-4752-ac4d-490f01429ded', name: '기타' },
] as const;

/** Needs words of its own. */
export const OTHER_CONTENT = sessionContentTypes[4].code;

/** How much of the homework was done. */
export const homeworkGradeSelectItems = [
  { code: '0', name: '안함' },
  { code: '25', name: '25%' },
  { code: '50', name: '50%' },
  { code: '75', name: '75%' },
  { code: '100', name: '100%' },
  { code: 'nothing', name: '숙제 없음' },
] as const;

/**
 * '0' and 'nothing' are answered first because their names don't fit the common sentence. '75'
 * gives '학생이 숙제를 75% 해왔어요', and a missing or unknown grade ends in the text for no information.
 */
export function homeworkText(grade: SessionReport['homeworkGrade']): string {
  if (grade === '0') return '학생이 숙제를 해오지 않았어요';
  if (grade === 'nothing') return '학생에게 내준 숙제가 없었어요';
  const item = homeworkGradeSelectItems.find(({ code }) => code === grade);
  return item ? `학생이 숙제를 ${item.name} 해왔어요` : '숙제 상태 정보가 없습니다';
}

/**
 * Gives an empty list for broken JSON, which is logged, and for valid JSON that isn't an array,
 * such as 'null'. The elements stay unknown, as contentText merely compares them with the codes it
 * has.
 */
function codesOf(content: string): unknown[] {
  try {
    const codes: unknown = JSON.parse(content);
    return Array.isArray(codes) ? codes : [];
  } catch (error) {
    console.error(error);
    return [];
  }
}

/** Codes that nobody knows are left out. */
export const contentText = (content: SessionReport['content']) =>
  codesOf(content || '[]')
    .flatMap((code) => sessionContentTypes.find((type) => type.code === code)?.name ?? [])
    .join(', ');
