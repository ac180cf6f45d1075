/*
 * Makes the functions that open the guide page, one for each kind of text. A call first loads the
 * samples and then navigates with the set of its name.
 */
import type { AppNavigation } from '@/platform/navigation';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

import type { LongTextGuideParams } from './params';

/** The samples are long and seldom read: they load when a guide opens. */
const opener =
  (name: keyof typeof import('./samples'), options?: Omit<LongTextGuideParams, 'guides'>) =>
  (navigation: AppNavigation): void => {
    // The failure handler is the second argument of then, so the toast covers a failed import but
    // not an error thrown by navigate.
    void import('./samples').then(
      (samples) => navigation.navigate('LongTextGuidePage', { guides: samples[name], ...options }),
      () => Utility.NormalToast(API_CALL_NOT_SUCCESS_MESSAGE),
    );
  };

export const OpenSimpleIntroductionGuidePage = opener('simpleIntroduction');
/**
 * The one opener here that asks for the tips above the sample.
 */
export const OpenSubjectDescriptionGuidePage = opener('subjectDescription', {
  needDescription: true,
});
export const OpenClassDescriptionGuidePage = opener('classDescription');
export const OpenOnlineClassDescriptionGuidePage = opener('onlineClassDescription');
export const OpenDifferentiationGuidePage = opener('differentiation');
export const OpenAppealGuidePage = opener('appeal');
export const OpenPayDescriptionGuidePage = opener('payDescription');
export const OpenScheduleGuidePage = opener('schedule');
