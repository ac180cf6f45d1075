import type { AppNavigation } from '@/platform/navigation';

type Params = NonNullable<ReactNavigation.RootParamList['MyLessonListPage']>;
type Landing = NonNullable<Params['landing']>;

/** A list of the lessons under safe payment. */
export type SubTab = NonNullable<Landing['subTab']>;

/** Shows the member's lessons, where `landing` names them. */
export const goMyLessonListPage = (navigation: AppNavigation, landing?: Landing) =>
  navigation.navigate('MyLessonListPage', { landing });
