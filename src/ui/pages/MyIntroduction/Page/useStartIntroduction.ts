import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import type { Id } from '@/utils/ids';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';

const DELAY_BENEATH_WELCOME = 500;

/** What a load has brought meanwhile is better than the empty record. */
const startWith = (record: Partial<LessonTutor>) =>
  store.set(MyLessonTutorDetailState, (held) => held ?? (record as LessonTutor));

/** A student or parent becomes a tutor first; the server then has an introduction to fill. */
export function useStartIntroduction(reload: () => Promise<unknown>) {
  const navigation = useAppNavigation();
  const { user, isTuteeParent, save } = useLoginUser();

  const becomeTutor = async (id: Id) => {
    if (!id || !user) return;
    const tutor = { ...user, userRole: 'tutor' as const, tutors: [{ id }] };
    await save(tutor);
    navigation.navigate('ChangeUserRoleCompletePage');
    setTimeout(() => startWith({ id, user: tutor }), DELAY_BENEATH_WELCOME);
  };

  return async () => {
    if (!user) return;
    if (isTuteeParent) {
      return navigation.navigate('ConfirmActiveTutorModal', {
        onComplete: (id) => void becomeTutor(id),
      });
    }
    await reload();
    startWith({ user });
  };
}
