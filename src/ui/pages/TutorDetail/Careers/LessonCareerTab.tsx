/*
 * Lists the careers a tutor entered and, on the tutor's own page, lets them be added, edited and
 * removed. useCareers supplies the list along with change, which takes a function from the held
 * list to the new one. Adding and editing go through the form page and come back by its
 * onComplete; removal asks first, then calls the service. In each case the held list is changed
 * only after that step has reported back.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonCareer, LessonCareerType, LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { Text } from '@/ui/components/native';
import { useLessonCareerTypeBottomSheet } from '@/ui/components/sheets/profileSheets';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { sameId } from '@/utils/ids';

import { useShownTutor } from '../Body/shownTutor';
import { AddCareer } from './AddCareer';
import { CareerHeading, CareerList } from './CareerList';
import { EtcCareerItem } from './EtcCareerItem';
import { useCareers } from './useCareers';

const lessonCareers = {
  name: 'lesson-career',
  // These careers are looked up by the user's id, unlike the matching careers, which go by the id
  // of the tutor record. The two are not interchangeable.
  idOf: ({ user }: Partial<LessonTutor>) => user?.id,
  load: LessonTutorApiService.GetCareers,
};

/**
 * The form needs a type even when the career has none. A stored type wins; otherwise a non-empty
 * title means "extra", and no title means "lesson".
 */
const typeOf = ({ careerType, title }: LessonCareer): LessonCareerType =>
  careerType ?? (title ? 'extra' : 'lesson');

/** What the tutor taught elsewhere, in the tutor's own words. */
export function LessonCareerTab({ isMyTutor }: { isMyTutor?: boolean }) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { careers, missing, change } = useCareers<LessonCareer>(
    useShownTutor(isMyTutor),
    lessonCareers,
  );

  const add = useLessonCareerTypeBottomSheet({
    onItemSelected: (type) =>
      navigation.navigate('LessonCareerFormPage', {
        type,
        // A new career goes to the front of the list.
        onComplete: (career) => change((held) => [career, ...held]),
      }),
  });
  const edit = (career: LessonCareer) =>
    navigation.navigate('LessonCareerFormPage', {
      type: typeOf(career),
      id: career.id,
      initialValue: career,
      // The saved career takes the place of the one with the same id, so the order stays as it
      // was. If no id matches, the contents are unchanged.
      onComplete: (saved) =>
        change((held) => held.map((one) => (sameId(one.id, saved.id) ? saved : one))),
    });

  // Does nothing without an id or a signed-in user. The service is asked before the list is
  // touched, so a refusal is reported and the career stays visible.
  const { mutate: remove } = useSyncMutation('removeCareer', async (id: LessonCareer['id']) => {
    if (id === undefined || !user) return;
    const answer = await LessonTutorApiService.RemoveCareer({ userId: user.id, id });
    if (!answer.isSuccess) return sayRefusal(answer);
    change((held) => held.filter((one) => !sameId(one.id, id)));
  });
  // The dialog stands between the menu and the removal; dismissing it without pressing the button
  // sends nothing.
  const askToRemove = ({ id }: LessonCareer) =>
    ShowAlertDialog(navigation, {
      title: '이 경력을 삭제하시겠어요?',
      buttonTitle: '삭제하기',
      onButtonPress: () => void remove(id),
    });

  return (
    <CareerList
      careers={careers}
      missing={missing}
      top={isMyTutor && <AddCareer onPress={() => add()} />}
      empty="등록된 기타 경력이 없어요."
      heading={
        <CareerHeading
          title="기타 경력"
          explanation="선생님이 직접 입력한 벨모과외 활동 이외의 경력들이에요"
        >
          <Text style={styles.total}>
            총 <Text style={styles.count}>{careers?.length}</Text>건
          </Text>
        </CareerHeading>
      }
      renderCareer={(career) => (
        <EtcCareerItem
          career={career}
          isMyTutor={
            isMyTutor
              ? {
                  onModifyPress: () => edit(career),
                  onRemovePress: () => askToRemove(career),
                }
              : undefined
          }
        />
      )}
    />
  );
}

const styles = {
  total: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  count: { color: Color.ZuzodiRizuz_D1 },
};
