/*
 * Offers controlled form blocks for teaching method, subjects, regions and weekly schedule. Each
 * draws its value inside the same frame and reports a change through onValueChanged; all but the
 * method block get it from a page they open. Between the stored shape and that of the page they
 * convert in both directions, so callers deal with the shape of the class information alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { WeekSchedule } from '@/records/schedule';
import type { ClassInfo, TutorRegion, TutorSubject } from '@/records/tutor';
import { Color, Layout, Style } from '@/theme';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { EditableText } from '@/ui/components/forms/EditableText';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

/*
 * Parts of the class information that a picker or a press changes. They keep nothing: whoever draws
 * them stores what they report, and hands it back.
 */

interface FormProps<Value, Result = Value> {
  /**
   * Value is what the block draws, Result what it reports. They differ where the answer is
   * stricter than the input, as with the methods: both flags may be missing going in, but both are
   * set coming out.
   */
  title?: string;
  placeholder?: string;
  value: Value;
  /**
   * Runs when the tutor has answered, not while a page is open. The block goes on showing the old
   * value until the owner passes a new one.
   */
  onValueChanged: (value: Result) => void;
  /** The outer block. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Only a missing style brings in the default bottom margin. A caller that wants none passes an
 * empty object, which replaces it.
 */
const Frame = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={style ?? styles.frame}>
    <Section>{children}</Section>
  </View>
);

type Methods = Pick<ClassInfo, 'canOfflineClass' | 'canOnlineClass'>;

export function LessonMethodForm({
  title = '과외 방식',
  value,
  onValueChanged,
  style,
}: Omit<FormProps<Methods, Required<Methods>>, 'placeholder'>) {
  // A flag that was not set counts as off, so the boxes and the reported value have definite
  // booleans.
  const { canOfflineClass = false, canOnlineClass = false } = value;
  // Lays the pressed flag over the current two and refuses a result with both off. With in-person
  // on and online off, unticking in-person gives false and false: the toast appears, nothing is
  // reported and the box keeps its tick. Ticking online instead reports both as true.
  const press = (changed: Methods) => {
    const next = { canOfflineClass, canOnlineClass, ...changed };
    if (next.canOfflineClass || next.canOnlineClass) onValueChanged(next);
    else Utility.Toast('최소 1개 이상의 과외 방식을 선택해주세요.', styles.toast, styles.toastText);
  };
  return (
    <Frame style={style}>
      <FormHeader label={title} isRequired>
        <Text style={styles.hint}>* 다중선택 가능</Text>
      </FormHeader>
      <SelectorContainer
        items={[
          { code: 'canOfflineClass', name: '대면과외', selected: canOfflineClass },
          { code: 'canOnlineClass', name: '화상과외', selected: canOnlineClass },
        ]}
        itemProvider={DefaultCheckBoxItem}
        itemContainerStyle={styles.methods}
        itemWrapperStyle={Layout.fit}
        onItemSelected={({ code, selected }) => press({ [code]: selected })}
      />
    </Frame>
  );
}

/**
 * Reports just id and name for each subject, so other marks of a subject, such as isSpecialized,
 * have to be put back by the caller.
 */
export function LessonSubjectForm({
  title = '과외 과목',
  placeholder = '과외 과목을 선택해주세요',
  value,
  onValueChanged,
  excludeSubjectGroupNames,
  style,
}: FormProps<readonly TutorSubject[]> & { excludeSubjectGroupNames?: readonly string[] }) {
  const navigation = useAppNavigation();
  // The picker speaks of codes where the records have ids, so the two are swapped on the way in
  // and again on the way out.
  const pick = () =>
    navigation.navigate('SelectMultipleSubjectPage', {
      userRole: 'tutor',
      excludeSubjectGroupNames,
      isRequired: true,
      initialValue: value.map(({ id, name }) => ({ code: id, name })),
      onComplete: (items) =>
        onValueChanged(items.map(({ code, name }) => ({ id: code ?? '', name }))),
    });
  return (
    <Frame style={style}>
      <EditableText
        label={title}
        isRequired
        placeholder={placeholder}
        value={Parser.joinNames(value)}
        onEditPress={pick}
      />
    </Frame>
  );
}

/**
 * Here isRequired is up to the caller, unlike in the blocks for methods and subjects, and it goes
 * both to the header and to the picker.
 */
export function LessonAddressForm({
  title = '대면과외 가능 지역',
  placeholder = '대면과외 가능 지역을 선택하세요.',
  isRequired,
  value,
  onValueChanged,
  style,
}: FormProps<readonly TutorRegion[], TutorRegion[]> & { isRequired?: boolean }) {
  const navigation = useAppNavigation();
  // An empty caption, as for no regions, shows the placeholder in the paler style.
  const caption = Parser.convertRegionsToString(value);
  const pick = () =>
    navigation.navigate('SelectMultipleCityAddressPage', {
      title: '지역 선택',
      isRequired,
      initialValue: [...value],
      onComplete: onValueChanged,
    });
  return (
    <Frame style={style}>
      <FormHeader label={title} isRequired={isRequired} onEditPress={pick} />
      <Column onPress={pick}>
        <Text style={caption ? styles.text : styles.empty}>{caption || placeholder}</Text>
      </Column>
    </Frame>
  );
}

/**
 * The weekly times together with the free text beside them; both are edited on one page and
 * reported as one object.
 */
type Schedule = WeekSchedule & Pick<ClassInfo, 'extraSchedule'>;

export function LessonScheduleSummaryForm({
  title = '수업 가능 일정',
  placeholder = '수업 가능 일정을 입력하세요.',
  value,
  written = value,
  onValueChanged,
  isTutorEditor,
  style,
}: FormProps<Schedule, Required<Schedule>> & {
  /** With what the form starts, where that is not what shows. */
  written?: Schedule;
  /** Says it where no day is chosen. */
  isTutorEditor?: boolean;
}) {
  const navigation = useAppNavigation();
  // Where the conversion yields nothing, the tutor's editor says so in words. Elsewhere the empty
  // text is filtered out below, so that with no extra text either, the placeholder shows.
  const week = Parser.convertWeekScheduleToString(value, true) ?? (isTutorEditor ? '미등록' : '');
  // The form starts from written, which is the shown value unless the caller passes another. Its
  // week is turned into the form's list and the answer back into the fields of the record, with
  // the extra text merged in beside them.
  const edit = () =>
    navigation.navigate('LessonScheduleFormPage', {
      initialValue: {
        weekSchedule: Parser.convertWeekToLessonSchedule(written),
        extraSchedule: written.extraSchedule,
      },
      onComplete: ({ weekSchedule, extraSchedule }) =>
        onValueChanged({ ...Parser.convertWeekCodeToWeekSchedule(weekSchedule), extraSchedule }),
    });
  return (
    <Frame style={style}>
      <EditableText
        label={title}
        placeholder={placeholder}
        value={[week, value.extraSchedule].filter(Boolean).join('\n\n')}
        onEditPress={edit}
      />
    </Frame>
  );
}

const styles = {
  frame: { marginBottom: 8 },
  hint: Style({ layout: ['fit'], t: 'c1-r', tx: 'right', tColor: Color.ZuzodiRizuz_D1 }),
  methods: Style({ layout: ['row'] }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  empty: Style({ t: 'b1-r', tColor: Color.Grayscale_4 }),
  toast: { width: '90%' },
  toastText: Style({ t: 'c1-r', tColor: Color.White }),
} as const;
