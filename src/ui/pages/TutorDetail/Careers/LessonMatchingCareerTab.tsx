/*
 * Lists the careers that grew out of deals made in the service and lets the tutor, on their own
 * page, edit or hide them. Editing opens a form and merges its result into the held list, while
 * hiding asks for confirmation and then calls the service. Both identify a career by the key of
 * its matching, since that is what the form and the service are given.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatchingCareer, LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { TabBodyProps } from '@/ui/layouts/TabView';
import { sameId } from '@/utils/ids';

import { useShownTutor } from '../Body/shownTutor';
import { CareerItem } from './CareerItem';
import { CareerHeading, CareerList } from './CareerList';
import { useCareers } from './useCareers';

interface Props extends TabBodyProps {
  isMyTutor?: boolean;
}

/**
 * The nesting under records follows the path to the requester inside a career,
 * matching.offer.request.user, and ties that user to the shared members. It has to change together
 * with the shape of the record.
 */
const matchingCareers = {
  name: 'matching-career',
  records: { matching: { offer: { request: { user: members } } } },
  // This is the id of the tutor record, not of its user, although hiding below sends the user's
  // id.
  idOf: ({ id }: Partial<LessonTutor>) => id,
  load: LessonTutorApiService.GetMatchingCareers,
};

/** Lessons found through the service. The tutor can add to them or hide them. */
export function LessonMatchingCareerTab({ isMyTutor, showToast }: Props) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { careers, missing, change } = useCareers<LessonMatchingCareer>(
    useShownTutor(isMyTutor),
    matchingCareers,
  );

  // A career whose matching has no key cannot be edited: the form is addressed by that key, so the
  // press ends here without opening it.
  const edit = (career: LessonMatchingCareer) => {
    const { key } = career.matching;
    if (key === undefined) return;
    navigation.navigate('LessonMatchingCareerFormPage', {
      matchingKey: key,
      initialValue: career,
      onComplete({ ment, images, lessonGrade, lessonGradeDepartment, gender }) {
        // Just these five fields are taken from the form's result. Spread last, they overwrite the
        // old values, while the matching and everything else on the career stay as they were. A
        // field the form leaves undefined therefore clears the old one.
        const written = { ment, images, lessonGrade, lessonGradeDepartment, gender };
        change((held) =>
          held.map((one) => (sameId(one.matching.key, key) ? { ...one, ...written } : one)),
        );
        // The toast comes from the tab layout and may be absent; the edit is kept either way.
        showToast?.('경력 내용이 수정되었습니다.');
      },
    });
  };

  const { mutate: hide } = useSyncMutation(
    'removeMatchingCareer',
    async (career: LessonMatchingCareer) => {
      const { key, offer } = career.matching;
      // Either the key or the offer's id is enough to name the career to the service, so the
      // request is given up only when both are missing or nobody is signed in.
      if (!user || (key === undefined && offer?.id === undefined)) return;
      const answer = await LessonTutorApiService.RemoveMatchingCareer({
        userId: user.id,
        offerId: offer?.id,
        matchingKey: key,
      });
      // A refusal ends here with a message, before the list is changed, so the career remains on
      // screen.
      if (!answer.isSuccess) return sayRefusal(answer);
      change((held) => held.filter((one) => !sameId(one.matching.key, key)));
    },
  );
  const askToHide = (career: LessonMatchingCareer) =>
    ShowAlertDialog(navigation, {
      title: '이 경력을 삭제하시겠어요?',
      description: '이 경력과 관련된 평판 온도, 평균 수업료, 후기는 삭제되지 않아요.',
      buttonTitle: '삭제하기',
      onButtonPress: () => void hide(career),
    });

  // The filter applies to what is drawn, not to the held list. If it leaves nothing, the heading
  // goes too and the empty text takes over.
  return (
    <CareerList
      // Without its deal a career tells nothing.
      careers={careers?.filter(({ matching }) => matching)}
      missing={missing}
      empty="벨모과외에서 과외를 구한 이력이 없어요."
      heading={
        <CareerHeading
          title="벨모과외 경력"
          explanation={
            '선생님이 벨모과외를 통해 상담 및 수업을 진행하고,\n정식으로 벨모과외에 등록하신 정규/단기수업들\n(시범과외 제외)을 확인하실 수 있어요!'
          }
        />
      }
      renderCareer={(career) => (
        <CareerItem
          career={career}
          isMyTutor={
            isMyTutor
              ? {
                  onModifyPress: () => edit(career),
                  onRemovePress: () => askToHide(career),
                }
              : undefined
          }
        />
      )}
    />
  );
}
