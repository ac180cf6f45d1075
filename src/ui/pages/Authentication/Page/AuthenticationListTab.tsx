/*
 * Draws a scrolling list of cards whose content follows from the role and from the states that
 * useChecks hands out. The member's own check comes first: the child check of a parent and the
 * papers of a tutor stay disabled until auth_self is accepted. A tutor's press takes a detour
 * through the introduction before the check starts, while others go to it at once. When papers
 * have been sent, the checks are loaded anew, and the cards follow the new states.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { ValidateLessonTutorClassInformationRequired } from '@/rules/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { dropCall } from '@/state/changes/calls';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';

import { CheckCard, Explanation, NextStep } from './CheckCard';
import { FullAuthenticationGuide } from './FullAuthenticationGuide';
import { AuthLabel, UnivAuthLabel } from './StatePill';
import { useChecks } from './useChecks';

const { identity, certified } = AppAssets.images.illustration._100;
/**
 * Color of a card's border: the accent once the thing is proven, gray before. A rejection of the
 * studies has its own color and does not come through here.
 */
const frameOf = (isDone: boolean) => (isDone ? Color.ZuzodiRizuz_L1 : Color.Grayscale_2);

/** Who the member is: identity, for parents the child, for tutors the studies. */
export function AuthenticationListTab() {
  const navigation = useAppNavigation();
  // Held so that the guide at the very end of the list can scroll itself into view after it opens.
  const page = useRef<ScrollViewInstance>(null);
  const { user, isTutor, isParent } = useLoginUser({ required: false });
  const { missing, itemOf, reload, checkSelf, checkChild } = useChecks();
  // A check without a record has no state and so counts as not done, the same as one that is
  // waiting or rejected.
  const isSelfDone = itemOf('auth_self')?.state === 'accept';
  const isChildDone = itemOf('auth_child')?.state === 'accept';
  const studies = itemOf('auth_academic');
  // Papers are with the staff or already accepted. With 'reject' or no record this is false, so
  // the card offers a first submission; with 'hold' it is true, and the card offers to register
  // them again.
  const isFiled = ['waiting', 'hold', 'accept'].includes(studies?.state ?? '');

  // A tutor is looked at with the introduction, which must be there first.
  const { mutate: startAsTutor } = useSyncMutation('get_classInfomation', async () => {
    // The request below needs the member's id.
    if (!user) return;
    // Read from the store at the moment of the press, so the newest introduction counts. If it is
    // held there, no request is made.
    let classInfo = store.get(MyLessonTutorDetailState)?.classInfo;
    if (!classInfo) {
      const answer = await LessonTutorApiService.GetClassInfomation({ userId: user.id });
      // Without an answer nothing is known about the introduction, so the tutor is not sent to
      // write it. The focus is looked at after the wait, since the tutor may have gone to another
      // page meanwhile. An answer that merely lacks classInfo goes on and fails the validation
      // below.
      if (answer.isUnanswered || !navigation.isFocused()) return;
      classInfo = answer.classInfo;
    }
    // The check starts only when the required fields are filled in; otherwise the modal comes
    // instead, and the tutor has to press again afterwards.
    if (ValidateLessonTutorClassInformationRequired(classInfo).isSuccess) checkSelf();
    else navigation.navigate('NeedTutorIntroductionModal');
  });

  // Serves both the first submission and the registering again. The former state goes along, since
  // the upload step marks rejected pictures by it.
  const proveStudies = () =>
    navigation.navigate('UniversityAuthenticationPage', {
      prevState: studies?.state,
      onComplete() {
        reload();
        // isFiled is the value from the render in which the button was pressed, not the state
        // after sending. From 'waiting' the function ends here; from 'reject' or no record, both
        // calls to act are dropped, as the papers are now handed in.
        if (isFiled) return;
        dropCall({ name: 'user_auth_academic_rejected' });
        dropCall({ name: 'user_auth_not_completed' });
      },
    });

  // Stands below all the hooks, because React needs them to run in the same order on each render.
  // Without the checks the cards would wrongly show everything as unproven.
  if (missing) return <NotLoaded {...missing} title="인증 정보를 불러오지 못했어요" />;
  return (
    <ScrollView ref={page} contentContainerStyle={styles.list}>
      <CheckCard
        title="본인인증"
        pill={<AuthLabel isAuth={isSelfDone} />}
        color={frameOf(isSelfDone)}
      >
        {!isSelfDone && (
          <>
            <Explanation icon={identity}>
              {isTutor
                ? '휴대폰 본인인증을 통해 편리하게 인증해보세요.'
                : '선생님들과 과외 상담을 위해 꼭 필요한 단계예요. 휴대폰번호로 30초만에 인증해보세요.'}
            </Explanation>
            <NextStep
              title="휴대폰 본인인증"
              onPress={() => (isTutor ? void startAsTutor() : checkSelf())}
            />
          </>
        )}
      </CheckCard>
      {isParent && (
        <CheckCard
          title="자녀 신원인증"
          pill={<AuthLabel isAuth={isChildDone} />}
          color={frameOf(isChildDone)}
        >
          {!isChildDone && (
            <>
              <Explanation icon={identity}>
                {'자녀의 신원을 인증하면 선생님들에게\n더 높은 신뢰를 얻을 수 있어요'}
              </Explanation>
              <Box>
                {
                  '다자녀인 경우, 한 명만 인증을 진행해 주시면 됩니다.\n자녀 명의의 휴대폰 번호로 인증해주세요.'
                }
              </Box>
              <NextStep
                title={isSelfDone ? '자녀 휴대폰 번호로 신원인증' : '인증완료 후 진행 가능'}
                disabled={!isSelfDone}
                onPress={checkChild}
              />
            </>
          )}
        </CheckCard>
      )}
      {isTutor && (
        <>
          <CheckCard
            title="학력인증"
            pill={<UnivAuthLabel state={studies?.state} />}
            color={
              studies?.state === 'reject'
                ? Color.ZidudiVov_L2
                : frameOf(studies?.state === 'accept')
            }
            fill={
              ['waiting', 'hold'].includes(studies?.state ?? '') ? Color.Grayscale_1 : Color.White
            }
          >
            <Explanation icon={certified}>
              학적상태를 확인할 수 있는 학생증, 재학/휴학/재적/졸업증명서 등을 준비해 주세요.
            </Explanation>
            {isSelfDone && isFiled ? (
              <TextButton title="서류 재등록" {...outline} onPress={proveStudies} />
            ) : (
              <NextStep
                title={isSelfDone ? '서류 제출' : '본인인증 완료 후 진행 가능'}
                disabled={!isSelfDone}
                onPress={proveStudies}
              />
            )}
          </CheckCard>
          {studies?.state === 'reject' && !!studies.rejectMent && (
            <Column style={styles.reason}>
              <Row style={styles.reasonHead}>
                <VectorIcon name="alert-circle" size={18} color={Color.ZidudiVov_D1} />
                <Text style={styles.reasonTitle}>반려 사유</Text>
              </Row>
              <Text style={styles.reasonText}>{studies.rejectMent}</Text>
            </Column>
          )}
          <FullAuthenticationGuide onOpened={() => page.current?.scrollToEnd()} />
        </>
      )}
    </ScrollView>
  );
}

const styles = {
  list: Style({ p: 16, g: 16 }),
  reason: Style({ p: 16, g: 4, r: Radius.md, bgColor: Color.ZidudiVov_L3 }),
  reasonHead: Style({ g: 4 }),
  reasonTitle: Style({ t: 'b1-m', tColor: Color.ZidudiVov_D1 }),
  reasonText: Style({ t: 'b1-r', tColor: Color.ZidudiVov }),
};
