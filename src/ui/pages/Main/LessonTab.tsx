import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useOpenings, useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Header } from '@/ui/components/header/Header';
import { SearchLessonRequestPage } from '@/ui/pages/RequestSearch';
import { SearchLessonTutorPage } from '@/ui/pages/TutorSearch';

const Stack = createNativeStackNavigator();

/** The request search for tutors, the tutor search for everyone else. */
export default function LessonTab() {
  const params = useScreenParams<'LessonTab'>();
  const openings = useOpenings();
  const { isTutor } = useLoginUser();
  return (
    // Each notification starts the page anew with its own params, and so does each way to a tab of
    // it.
    <Stack.Navigator screenOptions={{ header: (props) => <Header {...props} /> }}>
      {isTutor ? (
        <Stack.Screen
          name="SearchLessonRequestPage"
          navigationKey={params._notification ?? (params.type && String(openings))}
          component={SearchLessonRequestPage}
          initialParams={params}
          options={{ title: '과외학생 찾기' }}
        />
      ) : (
        <Stack.Screen
          name="SearchLessonTutorPage"
          navigationKey={params._notification}
          component={SearchLessonTutorPage}
          initialParams={params}
          options={{ title: '과외선생님 찾기' }}
        />
      )}
    </Stack.Navigator>
  );
}
