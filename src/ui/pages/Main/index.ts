import type { AppNavigation } from '@/platform/navigation';

import type { MainPageParams } from './params';

export { whenRequestQuestionIsDue } from './whenRequestQuestionIsDue';

/** Goes home and leaves nothing else in the stack. */
export const OpenMainPage = (navigation: AppNavigation, params: MainPageParams = {}) =>
  navigation.resetTo('MainPage', params);
