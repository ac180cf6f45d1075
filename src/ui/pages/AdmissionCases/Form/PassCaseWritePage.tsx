/*
 * Collects a tutor's admission case and sends it. University, department and year of entry are
 * picked on other pages, which answer through onComplete, while the admission kind and the texts
 * are entered here. All answers meet in one form state, which isComplete checks before the header
 * action may send. Once useWriteCase reports success, the page announces it, closes and tells its
 * opener.
 */
import { useState } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { Color, Layout, Style } from '@/theme';
import { AdmissionPicker } from '@/ui/components/forms/AdmissionPicker';
import { LabeledBox } from '@/ui/components/forms/LabeledBox';
import { LineInput } from '@/ui/components/forms/LineInput';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { useOpenWithCodes } from '@/ui/components/loaders/useOpenWithCodes';
import { ScrollView, Text } from '@/ui/components/native';
import { sayDone } from '@/ui/components/toast/sayDone';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Utility } from '@/utils/Utility';

import { WRITTEN } from '../caseCount';
import { InputButtonArea } from './InputButtonArea';
import { departmentsOf, isComplete, type PassCaseForm, startForm } from './passCaseForm';
import { useWriteCase } from './useWriteCase';

/**
 * Each row is form field, label and placeholder. The const assertion keeps the field names
 * literal, so form[field] is typed as a string of the form.
 */
const texts = [
  ['highschoolType', '학교 종류', '예시) 평준화일반고, 특목고, 자사고'],
  ['score', '성적', '예시) 1.03'],
  ['passResult', '결과', '예시) 합격, 불합격, 예비 3번'],
  ['spec', '스펙(선택)', '예시) 생기부 26장, 봉사50시간'],
] as const;

/** How the tutor was admitted to a department, in a few words. */
export default function PassCaseWritePage() {
  // The callback is split off, so that place holds only what startForm and departmentsOf need.
  const { onComplete, ...place } = useCheckedParams<'PassCaseWritePage'>(
    'univName',
    'univId',
    'campusId',
    'deptName',
    'deptId',
  );
  const navigation = useAppNavigation();
  const { answerAndClose } = useAnswer();
  const { toast, showToast } = usePageToast();
  const { universities } = useSystemCode();
  // The function form runs startForm on the first render only, so later renders don't reset what
  // was entered.
  const [form, setForm] = useState(() => startForm(place));
  // Merges into the state held at that moment. The other pages answer later through older
  // closures, and spreading form itself could undo a newer change.
  const change = (fields: Partial<PassCaseForm>) => setForm((held) => ({ ...held, ...fields }));
  // Undefined as long as no campus is picked and the opener's one isn't found; the department
  // field is then pale.
  const departList = departmentsOf(form, place.campusId, universities);

  const write = useWriteCase(showToast);
  const { mutate: send } = useSyncMutation('writePassCase', async () => {
    // A failed write leaves the page open with the form intact. The reason has been shown by
    // useWriteCase.
    if (!(await write(form))) return;
    sayDone(navigation, WRITTEN, () => answerAndClose(() => onComplete?.(true)));
  });

  const pickUniversity = () =>
    navigation.navigate('SelectUniversityPage', {
      searchMode: 'to_campus',
      // A new campus drops the chosen department, which may not exist there. A campus without a
      // list gives an empty one and not undefined, or else departmentsOf would fall back to the
      // opener's campus.
      onComplete: ({ university, universityCampus }) =>
        university &&
        change({
          university,
          departments: universityCampus?.departments ?? [],
          department: undefined,
        }),
    });
  const pickDepartment = useOpenWithCodes(() =>
    departList
      ? navigation.navigate('SearchUnivDeptPage', {
          departList,
          // Only id and name are kept, as the form needs no more of the department.
          onComplete: ({ id, name }) => change({ department: { id, name } }),
        })
      : Utility.Toast('대학을 먼저 선택해주세요.'),
  );
  const pickGrade = () =>
    navigation.navigate('SearchUnivGradePage', {
      // The grade page calls the id code, so it is named back to id here.
      onComplete: ({ code, name }) => change({ grade: { id: code, name } }),
    });

  return (
    <PageView withKeyboard toast={toast} style={Layout.noPadding}>
      <HeaderAction
        disabled={!isComplete(form)}
        onDisabledPress={() => showToast('필수 항목을 모두 입력해주세요.')}
        onPress={() => void send()}
      />
      <ScrollView style={Layout.fit}>
        <Text style={styles.band}>합격사례를 등록하면 커뮤니티 활동점수 5점을 받을 수 있어요.</Text>
        <Column style={styles.fields}>
          <InputButtonArea
            isEnable
            title={form.university?.name || '대학 선택'}
            onPress={pickUniversity}
          />
          <InputButtonArea
            isEnable={!!departList}
            title={form.department?.name || '학과 선택'}
            onPress={pickDepartment}
          />
          <InputButtonArea isEnable title={form.grade?.name || '학번 선택'} onPress={pickGrade} />
          <LabeledBox isGroup labelText="전형" labelStyle={styles.label}>
            <AdmissionPicker {...form} onChange={change} />
          </LabeledBox>
          {texts.map(([field, label, placeholder]) => (
            <LabeledBox key={field} labelText={label} labelStyle={styles.label}>
              <LineInput
                label={label}
                placeholder={placeholder}
                value={form[field]}
                onChangeText={(text) => change({ [field]: text })}
              />
            </LabeledBox>
          ))}
        </Column>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  band: Style({ t: 'c1-r', px: 16, py: 12, tColor: Color.Grayscale_7, bgColor: Color.Grayscale_1 }),
  fields: Style({ p: 16, g: 12 }),
  label: { width: 72 },
};
