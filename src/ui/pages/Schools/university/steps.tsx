/*
 * Holds the five steps of the university picker: university, campus, department, year of entry and
 * enrolment. Each step reads the shared atom, writes its own part and moves on, until the step
 * that matches `completeStep` hands the choice to `complete`. Completing steps pass the choice as
 * an argument rather than through the atom, whose update would not show in the values already
 * read. The first three can also leave for the registration page, whose answer replaces the whole
 * university and skips the steps in between.
 */
import { useAtom } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { University, UniversityCampus } from '@/records/codes';
import type { AttendingState } from '@/records/tutor';
import { useSystemCode } from '@/state/codes';
import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { NameSearch } from '@/ui/components/search/NameSearch';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import type { SelectorItem } from '@/ui/components/selectors/SelectorContainer';
import { SelectorStyles } from '@/ui/components/selectors/SelectorStyles';
import { RadioButtonItem } from '@/ui/components/selectors/RadioButtonItem';
import type { StepProps } from '@/ui/components/steps/StepView';
import { searchByName } from '@/utils/codes';
import type { Id } from '@/utils/ids';
import { GetAttendingState } from '@/utils/labels';

import { NothingListed, UnlistedRow } from '../search/Unlisted';
import type { ChosenUniversity, UniversityChoice } from './choice';
import { SelectUniversityDepartmentView } from './SelectUniversityDepartmentView';
import { SearchUniversityState } from './state';

interface Props extends StepProps<UniversityChoice> {
  canRegister?: boolean;
}

/**
 * Position of `GradeTab` in the page's list of steps, the first one after the university is fully
 * named.
 */
const GRADE_STEP = 3;

/** Opens the page on which what the lists lack is typed in, from the level that is missing. */
function useRegister({ canRegister, completeStep, complete, goTo }: Props) {
  const navigation = useAppNavigation();
  const [choice, setChoice] = useAtom(SearchUniversityState);
  // The missing function doubles as the sign that typing is not allowed; the steps test it to
  // leave out their rows and buttons.
  if (!canRegister) return undefined;
  return (initialUniversity?: ChosenUniversity) =>
    navigation.navigate('RegisterUniversityPage', {
      initialUniversity,
      onComplete(university) {
        // The modes end at step 1 or 2, both below 3, so a registered university finishes the
        // picker at once, even from the campus step. Without a mode the last step is 4 and the
        // picker goes on with the grade.
        if (completeStep < GRADE_STEP) return void complete({ ...choice, university });
        // Updates from the value held at that moment, so a grade or enrolment chosen earlier
        // stays.
        setChoice((held) => ({ ...held, university }));
        goTo(GRADE_STEP);
      },
    });
}

export function UniversityTab(props: Props) {
  const { universities } = useSystemCode();
  const [, setChoice] = useAtom(SearchUniversityState);
  const register = useRegister(props);
  // The row below the results opens the registration without a name, while the button for an empty
  // result passes on the keyword.
  const onRegisterPress = register && (() => register());
  // A ref, because the keyword is needed only when the button is pressed and keeping it must not
  // cause a render.
  const searched = useRef('');
  const search = useCallback(
    (keyword: string) => {
      searched.current = keyword;
      return searchByName(universities, keyword);
    },
    [universities],
  );
  const choose = (university: University) => {
    // Replaces the whole choice: campus, department, grade and enrolment of an earlier pick do not
    // carry over to another university.
    setChoice({ university });
    props.goNext();
  };
  return (
    <NameSearch
      title="대학 검색"
      placeholder="대학명으로 검색"
      search={search}
      onChosen={choose}
      footer={
        onRegisterPress && <UnlistedRow title="일치하는 대학이 없어요" onPress={onRegisterPress} />
      }
      nothing={
        <NothingListed
          title="일치하는 대학이 없어요!"
          button="직접입력"
          onRegisterPress={register && (() => register({ id: 0, name: searched.current }))}
        />
      }
    />
  );
}

export function CampusTab(props: Props) {
  const [choice, setChoice] = useAtom(SearchUniversityState);
  const register = useRegister(props);
  const { university } = choice;
  const campuses = university?.campuses ?? [];
  // True in the mode that stops at the campus, where the picker must complete here instead of
  // moving on.
  const isLast = props.step === props.completeStep;

  // A university without campuses offers nothing to choose, so a picker that ends here completes
  // with the choice as it stands.
  const completeAlone = useEffectEvent(() => {
    if (isLast && !campuses.length) props.complete(choice);
  });
  // Runs once when the step mounts. The effect event reads the current values, so the empty
  // dependency list does not leave it with old ones.
  useEffect(() => completeAlone(), []);

  // Stands below the hooks, since they must run in the same order on each render.
  if (!university) return null;
  const { id, name } = university;
  const choose = (campus?: UniversityCampus) => {
    if (!campus) return;
    // The campus is passed on as it is in the list, because the result in this mode holds the
    // whole campus. The atom is not touched.
    if (isLast) return void props.complete({ university: { id, name, campus } });
    // `campuses` is kept along with the chosen campus, or the list would be empty for a user who
    // comes back to this step.
    setChoice((held) => ({ ...held, university: { id, name, campus, campuses } }));
    props.goNext();
  };
  const registerCampus = () => {
    // The campus is cleared so that the registration asks for it. A campus with an id left from an
    // earlier choice would make the registration skip straight to the department.
    const alone = { ...university, campus: undefined };
    setChoice((held) => ({ ...held, university: alone }));
    register?.(alone);
  };
  return (
    <PageView title="캠퍼스 선택">
      <ScrollView style={Layout.fit}>
        <RadioButtonContainer
          items={campuses.map((campus) => ({
            code: campus.id,
            name: campus.name.replace(/[[\]]/g, ''),
          }))}
          itemWrapperStyle={SelectorStyles.roundedItem}
          onItemSelected={({ code }) => choose(campuses.find((campus) => campus.id === code))}
        />
        {register ? (
          <UnlistedRow
            title="일치하는 캠퍼스가 없어요"
            style={styles.unlistedRow}
            onPress={registerCampus}
          />
        ) : (
          <Text style={styles.unlisted}>일치하는 캠퍼스가 없어요</Text>
        )}
      </ScrollView>
    </PageView>
  );
}

export function DepartmentTab(props: Props) {
  const [{ university }, setChoice] = useAtom(SearchUniversityState);
  const register = useRegister(props);
  const campus = university?.campus;
  // Departments belong to a campus, so without one there is nothing to show.
  if (!university || !campus) return null;
  const { id, name, campuses } = university;
  // A choice made from an initial value has no departments, and the view then gets `undefined`
  // rather than an empty list.
  const { departments } = campus;
  return (
    <SelectUniversityDepartmentView
      departments={departments}
      onRegisterPress={register && (() => register(university))}
      onSelected={(department) => {
        // Built anew from id and name, so the completed choice leaves out the campus's list of
        // departments.
        const chosen = { id: campus.id, name: campus.name, department };
        if (props.step === props.completeStep) {
          return void props.complete({ university: { id, name, campus: chosen } });
        }
        // Puts both lists back beside the chosen department, so that the steps before still have
        // their entries when the user returns.
        setChoice((held) => ({
          ...held,
          university: { id, name, campus: { ...chosen, departments }, campuses },
        }));
        props.goNext();
      }}
    />
  );
}

interface ChoicesProps<Code extends Id> {
  title: string;
  items: SelectorItem<Code>[];
  chosen?: Code;
  onChosen: (code: Code) => void;
}

/**
 * The border colour comes last in the style list, so the selected item overrides the grey of
 * `framed`.
 */
const FramedItem = (item: SelectorItem) => (
  <RadioButtonItem
    {...item}
    itemStyle={[styles.framed, item.selected && { borderColor: Color.ZuzodiRizuz }]}
  />
);

/**
 * Marks the selected item by comparing codes on each render, so the mark follows the atom and
 * shows an earlier choice when the step opens again. With nothing chosen, no code matches.
 */
const Choices = <Code extends Id>({ title, items, chosen, onChosen }: ChoicesProps<Code>) => (
  <PageView title=" ">
    <ScrollView style={Layout.fit}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {title}
      </Text>
      <RadioButtonContainer
        items={items.map((item) => ({ ...item, selected: item.code === chosen }))}
        itemProvider={FramedItem}
        itemContainerStyle={styles.list}
        onItemSelected={({ code }) => onChosen(code!)}
      />
    </ScrollView>
  </PageView>
);

export function GradeTab({ goNext }: Props) {
  const { universityGrades } = useSystemCode();
  const [{ universityGrade }, setChoice] = useAtom(SearchUniversityState);
  return (
    <Choices
      title="학번을 선택해주세요"
      items={universityGrades.map(({ id, name }) => ({ code: id, name }))}
      chosen={universityGrade?.id}
      onChosen={(id) => {
        // The list reports only the code, so the row is looked up again to store the name with it.
        const grade = universityGrades.find((row) => row.id === id);
        setChoice((held) => ({ ...held, universityGrade: grade }));
        goNext();
      }}
    />
  );
}

/**
 * The order here is the order on screen.
 */
const states: AttendingState[] = ['attending', 'rest', 'graduate', 'drop', 'certi', 'scheduled'];

/**
 * The last step of the full picker. The chosen state goes straight to `complete` together with the
 * rest of the choice and is not written to the atom.
 */
export function AttendingStateTab({ complete }: Props) {
  const [choice] = useAtom(SearchUniversityState);
  return (
    <Choices
      title="학적상태를 선택해주세요"
      items={states.map((code) => ({ code, name: GetAttendingState(code) ?? '' }))}
      chosen={choice.attendingState}
      onChosen={(attendingState) => complete({ ...choice, attendingState })}
    />
  );
}

const styles = {
  heading: Style({ t: 'h1-b', tx: 'center', mt: 16, mb: 20, tColor: Color.Grayscale_9 }),
  list: Style({ g: 10 }),
  framed: Style({ b: 1, bColor: Color.Grayscale_3 }),
  // As high as the campuses above it.
  unlistedRow: { height: 48, borderColor: Color.Grayscale_2 },
  unlisted: Style({ t: 'b1-r', tx: 'center', mt: 20, tColor: Color.Grayscale_6 }),
};
