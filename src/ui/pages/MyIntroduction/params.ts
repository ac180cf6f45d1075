import type { ClassInfo, TutorRegion } from '@/records/tutor';

export interface MyLessonTutorDetailParams {
  initialTabIndex?: number;
  /** "video" leads on to the class videos. */
  detail?: string;
  /** Some callers tell it; nothing follows from it. */
  division?: number;
}

export type PayPrice = Pick<ClassInfo, 'minPayPrice' | 'payDescription'>;

export interface LessonPayPriceFormParams {
  title?: string;
  initialValue?: PayPrice;
  onComplete: (value: PayPrice) => void;
}

export interface PriorityRegionsParams {
  title?: string;
  /** The regions to choose among. */
  targetAddresses: readonly TutorRegion[];
  initialValue?: readonly TutorRegion[];
  onComplete: (regions: TutorRegion[]) => void;
}

export interface ConfirmLinkUseParams {
  onComplete: (isAgreed: boolean) => void;
}
