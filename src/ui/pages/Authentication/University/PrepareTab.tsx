/*
 * The first step of proving the studies. It shows what the tutor has stated, lists the papers that
 * fit the attending state and lets the tutor correct the facts before going on. A correction runs
 * through the form page, is saved, and then the checks are fetched again. The button at the end
 * leads to the next step without a condition.
 */
import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import { useMyLessonTutor } from '@/state/hooks/useMyLessonTutor';
import { useSaveTutorChanges } from '@/state/hooks/useSaveTutorChanges';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';
import { DotText } from '@/ui/components/text/DotText';
import { Fact } from '@/ui/components/text/Fact';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { GetAttendingState } from '@/utils/labels';
import { getUniversityAndCampus } from '@/utils/universityText';
import { FAQ_WEB_URL } from '@/utils/webAddresses';

import { StepHead } from './StepHead';
import { ACADEMIC_AUTH_DOCUMENT_TEXT } from './universityCheck';

/**
 * Goes into the address of the help page as its category. The parameters are appended directly to
 * FAQ_WEB_URL, with no separator put in between.
 */
const FAQ_CATEGORY = 41;

/** What the tutor has told of the studies, and which papers prove it. */
export function PrepareTab({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // Only the refetch is used here; the page around the steps deals with checks that could not be
  // loaded.
  const { refetchAuth } = useTutorAuth(user);
  const { lessonTutor } = useMyLessonTutor();
  // The tutor's own record comes first, then the first one in the user's data. If there is
  // neither, the empty object below leaves the fields undefined, and the step still draws, with
  // empty facts.
  const tutor = lessonTutor ?? user?.tutors?.[0];
  const { id, univInfo, univGrade, attendingState } = tutor ?? {};
  const save = useSaveTutorChanges(id, user?.id);
  // Falls back to text, as it is shown both as a fact and inside the heading of the papers. The
  // list of papers is looked up by the raw attendingState, not by this label, and stays empty for
  // a state without an entry.
  const state = GetAttendingState(attendingState) ?? '';
  // The department hangs two levels below the university, and either may be absent. Absent parts
  // are filtered out before joining, so a university with a grade but no department reads as two
  // words with one space between them.
  const department = univInfo?.campus?.department?.name;

  // The form starts from the facts shown here and gives all three back together, even if just one
  // was changed.
  const edit = () =>
    navigation.navigate('LessonTutorUniversityFormPage', {
      university: univInfo,
      universityGrade: univGrade,
      attendingState,
      async onComplete(university, grade, attending) {
        const studies = { univInfo: university, univGrade: grade, attendingState: attending };
        // The values from before the form go along as opened, beside the new ones. The wait
        // matters: a refetch started before the save has ended could still bring the checks that
        // belonged to the former studies.
        await save(studies, { opened: { univInfo, univGrade, attendingState } });
        // What proved the former studies proves nothing now.
        await refetchAuth();
      },
    });
  // The note about papers issued within six months appears for any state but 'graduate', so also
  // while the state is unknown.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <StepHead step={step} stepSize={stepSize} title="서류준비" />
      <Text style={styles.lead}>
        <Text style={styles.strong}>내 학적정보를 확인할 수 있는</Text> 학력인증 서류를
        준비해주세요.
      </Text>
      <Column style={styles.box}>
        <Row style={styles.between}>
          <Text style={styles.heading}>내 학적정보</Text>
          <TextButton {...outline} isSmall title="정보 수정" onPress={edit} />
        </Row>
        <Fact label="대학 정보">
          {[getUniversityAndCampus(univInfo), department, univGrade?.name]
            .filter(Boolean)
            .join(' ')}
        </Fact>
        <Fact label="학적상태">{state}</Fact>
      </Column>
      <Column style={styles.papers}>
        <Text style={styles.heading}>내 학적상태({state})에 맞는 인증 서류 (택 1)</Text>
        {(ACADEMIC_AUTH_DOCUMENT_TEXT[attendingState ?? ''] ?? []).map((text) => (
          <DotText key={text}>{text}</DotText>
        ))}
      </Column>
      <Column style={styles.notes}>
        <Text style={styles.heading}>서류 준비 전 꼭 읽어주세요!</Text>
        <DotText>
          소개서에 입력하신 학적정보를 인증하기 위해, 제출하실 서류에는 1) 학교명, 2) 선생님 성함,
          3) 학과 정보가 모두 명확히 표시되어 있어야 해요.
        </DotText>
        <DotText>
          만약 하나라도 확인이 어려운 경우에는 승인이 어려우며, 보조자료를 인증하는 절차를 추가로
          진행하셔야 해요.
        </DotText>
        {attendingState !== 'graduate' && (
          <DotText>6개월 이내로 발급된 서류만 승인 가능해요.</DotText>
        )}
      </Column>
      <Column style={styles.notes}>
        <Text style={styles.text}>학력인증에 대한 더 자세한 정보가 궁금하신가요?</Text>
        <TextButton
          {...outline}
          isSmall
          title="벨모과외 궁금증 해결센터 바로가기"
          style={styles.start}
          onPress={() =>
            OpenControlledWebviewPage(navigation, {
              title: '',
              uri: `${FAQ_WEB_URL}userRole=${user?.userRole}&device=${device.systemName}&category=${FAQ_CATEGORY}`,
            })
          }
        />
      </Column>
      <TextButton title="다음" onPress={goNext} />
    </ScrollView>
  );
}

/**
 * The strong part sets a color and nothing else, so that nested in the lead text it keeps the size
 * and weight around it.
 */
const styles = {
  page: Style({ p: 16, g: 20 }),
  lead: Style({ t: 'h3-m', tColor: Color.Grayscale_8 }),
  strong: { color: Color.ZuzodiRizuz_D1 },
  box: Style({ p: 16, g: 12, b: 1, r: Radius.md, bColor: Color.Grayscale_2 }),
  between: Style({ flex: 'between' }),
  heading: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  papers: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.ZuzodiRizuz_L3 }),
  notes: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  start: Style({ self: 'start' }),
};
