/*
 * Holds the sections of the journal form as controlled components: each reads its values from the
 * form and hands back just the fields that a press or a keystroke changed. The form itself lives
 * with the caller, which has to merge those fields and pass the result down again before the new
 * value shows. Which boxes are ticked is worked out from the form at each render, not stored
 * beside it.
 */
import type { SelectorItem } from '@/records/selection';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { FormSection } from '@/ui/components/forms/FormSection';
import { LineInput } from '@/ui/components/forms/LineInput';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';
import { RadioButtonItem } from '@/ui/components/selectors/RadioButtonItem';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { Utility } from '@/utils/Utility';

import { homeworkGradeSelectItems, sessionContentTypes } from '../journalTexts';
import { hasOther, type JournalForm } from './journalForm';

interface BlockProps {
  form: JournalForm;
  /**
   * Gets a partial form, such as { comment } alone, so the receiver must keep the other fields.
   * Replacing the whole form with it would drop them.
   */
  change: (fields: Partial<JournalForm>) => void;
}

/**
 * Defined outside the block so that the same function goes to the selector at each render.
 */
const ContentItem = (item: SelectorItem) => <DefaultCheckBoxItem {...item} size={20} />;

/** What the lesson was about. */
export const ContentBlock = ({ form, change }: BlockProps) => (
  <FormSection
    isRequired
    title="어떤 수업을 진행하셨나요?"
    description="다중선택 가능"
    style={styles.body}
  >
    <SelectorContainer<SelectorItem<string>>
      items={sessionContentTypes.map((item) => ({
        ...item,
        selected: form.contents.includes(item.code),
      }))}
      itemProvider={ContentItem}
      itemContainerStyle={styles.items}
      itemWrapperStyle={styles.half}
      onItemSelected={({ code = '', selected }) => {
        // Taking the code out first means that it can't stand in the list twice. With A and B
        // chosen, a press that selects C gives A, B, C, and one that clears A gives B.
        const others = form.contents.filter((one) => one !== code);
        // The code is added at the end, which keeps the order of the presses. If it is the code
        // for other content, hasOther turns true and the text line appears at the next render.
        change({ contents: selected ? [...others, code] : others });
      }}
    />
    {hasOther(form) && (
      <LineInput
        label="기타 수업 내용"
        placeholder="어떤 수업을 진행하셨는지 알려주세요"
        value={form.etcContent}
        onChangeText={(etcContent) => change({ etcContent })}
      />
    )}
    <Column style={styles.help}>
      <Text style={styles.helpText}>
        혹시라도 학생 측의 과실로(ex:일방적 당일 취소 등) 수업을 진행하지 못했지만 수업료를
        정산받으셔야 한다고 생각하시는 경우에는, 수업일지를 작성하시지 마시고 아래 버튼을 통해
        고객센터로 연락 주세요.
      </Text>
      <TextButton
        {...outline}
        isSmall
        title="벨모과외 고객센터 연결"
        style={styles.start}
        onPress={() => Utility.OpenURL(settings.customerCentre)}
      />
    </Column>
  </FormSection>
);

/**
 * Grades exclude one another: the form holds a single code, so choosing another replaces it, and
 * no step is needed to clear the earlier one.
 */
const GradeItem = (item: SelectorItem) => <RadioButtonItem {...item} itemStyle={styles.grade} />;

/** How much of the homework was done. */
export const HomeworkBlock = ({ form, change }: BlockProps) => (
  <FormSection isRequired title="학생이 숙제를 얼마나 해왔나요?">
    <SelectorContainer<SelectorItem<string>>
      items={homeworkGradeSelectItems.map((item) => ({
        ...item,
        selected: form.homeworkGrade === item.code,
      }))}
      itemRole="radio"
      itemProvider={GradeItem}
      itemContainerStyle={styles.items}
      itemWrapperStyle={styles.third}
      onItemSelected={({ code }) => change({ homeworkGrade: code })}
    />
  </FormSection>
);

/** What else the parent shall know. */
export const MessageBlock = ({ form, change }: BlockProps) => (
  <FormSection title="추가로 전달하실 내용이 있나요?" style={styles.body}>
    <ParagraphInput
      label="전달사항"
      placeholder="예) 다음 주부터는 시험 대비 특강을 진행할 예정입니다! 시험 대비 특강은 00 문제집으로 진행할 예정이니, 미리 준비해주시면 감사하겠습니다 :)"
      value={form.comment}
      onChangeText={(comment) => change({ comment })}
    />
    <PhotoTiles
      hidesFullTile
      photos={form.images}
      limitCount={3}
      onChange={(images) => change({ images })}
    />
  </FormSection>
);

/**
 * The widths in percent set the columns of the wrapping rows: half puts two contents on a line,
 * third puts three grades.
 */
const styles = {
  body: { gap: 16 },
  items: Style({ layout: ['row'], wrap: true, gy: 16 }),
  half: Style({ w: '50%' }),
  third: Style({ w: '33.33%' }),
  grade: Style({ p: 0 }),
  help: Style({ pt: 16, g: 12, bt: 1, bColor: Color.Grayscale_2 }),
  helpText: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  start: Style({ self: 'start' }),
};
