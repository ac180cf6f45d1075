import type { AppNavigation } from '@/platform/navigation';

type Params = NonNullable<ReactNavigation.RootParamList['MyLessonListPage']>;

/** Shows the member's lessons, where `landing` names them. */
export const goMyLessonListPage = (navigation: AppNavigation, landing?: Params['landing']) =>
  navigation.navigate('MyLessonListPage', { landing });
