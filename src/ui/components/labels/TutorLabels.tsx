import type { LessonTutor } from '@/records/tutor';
import { givesCashReceipts } from '@/rules/tutor';
import { Color } from '@/theme';

import { Label } from './Label';

/** What speaks for a tutor at a glance. */
export const TutorLabels = (tutor: Partial<LessonTutor>) => (
  <>
    {givesCashReceipts(tutor) && (
      <Label title="현금영수증" color={Color.VelmosPink_L2} fontColor={Color.VelmosPink} />
    )}
    {tutor.isPopular && (
      <Label title="특별추천" color={Color.VelmosYellow_L1} fontColor={Color.VelmosYellow_D2} />
    )}
    {tutor.attendingState === 'graduate' && <Label title="대학졸업" />}
    {tutor.isReview && <Label title="후기" />}
  </>
);
