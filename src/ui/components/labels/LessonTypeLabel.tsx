import type { LessonType } from '@/records/matching';
import { Color } from '@/theme';
import { GetLessonType } from '@/utils/labels';

import { Label } from './Label';

const colors: Partial<Record<LessonType, { color: string; fontColor: string }>> = {
  short_term: { color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 },
  normal: { color: Color.ZuzodiRizuz_L2, fontColor: Color.ZuzodiRizuz_D2 },
};

/** Whether lessons go on or end after a while. Trial lessons have no label. */
export function LessonTypeLabel({ type }: { type?: LessonType }) {
  const look = type && colors[type];
  return look ? <Label {...look} title={GetLessonType(type)} /> : null;
}
