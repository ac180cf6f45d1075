import type { AppNavigation } from '@/platform/navigation';

/** Opens a writing guide. The setter replaces the text that is being written. */
export type OpenGuide = (navigation: AppNavigation, setText: (text: string) => void) => void;

export interface LongTextFormParams {
  title: string;
  initialValue?: string;
  placeholder: string;
  recommendedTextLength: number;
  OpenGuidePage?: OpenGuide;
  /** An empty text cannot be completed. */
  isRequired?: boolean;
  onComplete: (text: string) => void;
}
