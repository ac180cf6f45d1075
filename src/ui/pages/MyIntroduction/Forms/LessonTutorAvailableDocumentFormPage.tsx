/*
 * Lets the tutor tick the documents that can be shown on request and describe further ones in free
 * text. Ticks and text share one object, `form`, in which the code of a document is the key of its
 * flag. Nothing is saved here: completing closes the page and hands the whole form to onComplete.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { BorderedCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { documentsOnRequest } from '@/ui/components/labels/documentTexts';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SelectorContainer } from '@/ui/components/selectors/SelectorContainer';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import type { TutorDocuments } from '../params';
import { Field } from './shared/Field';
import { FormPage } from './shared/FormPage';

/**
 * Leaves out one document by its code, so it can't be ticked here. A flag for it that came with
 * initialValue stays in the form and is handed back unchanged.
 */
const documents = documentsOnRequest.filter(({ code }) => code !== 'canPersonalTutorIdcard');

/**
 * Defined outside the page so that it stays the same function between drawings; one made inside
 * would be new each time.
 */
const DocumentItem = (item: SelectorItem) => (
  <BorderedCheckBoxItem {...item} selectColor={Color.ZuzodiRizuz_D1} />
);

/** What the tutor can show to a family that asks. */
export default function LessonTutorAvailableDocumentFormPage() {
  // Without an initialValue the form starts empty, and a missing flag is shown as not ticked.
  const { initialValue = {}, onComplete } =
    useCheckedParams<'LessonTutorAvailableDocumentFormPage'>();
  const navigation = useAppNavigation();
  const { closeAndAnswer } = useAnswer();
  const [form, setForm] = useState<TutorDocuments>(initialValue);

  // The list passes `{ [code]: selected }`, which sets one flag and leaves the other flags and the
  // text as they were.
  const change = (fields: TutorDocuments) => setForm((current) => ({ ...current, ...fields }));
  const openGuide = () =>
    OpenCommonWebviewPage(navigation, { uri: settings.guides.documents, title: '서류 발급방법' });
  return (
    <FormPage
      title="요청시 제공가능 서류"
      values={[form]}
      onComplete={() => closeAndAnswer(() => onComplete?.(form))}
    >
      <View style={styles.documents}>
        <SelectorContainer
          items={documents.map((item) => ({ ...item, selected: !!form[item.code] }))}
          itemProvider={DocumentItem}
          itemContainerStyle={styles.documents}
          onItemSelected={({ code, selected }) => change({ [code]: selected })}
        />
        <Row role="button" style={styles.guide} onPress={openGuide}>
          <Text style={styles.guideText}>서류 발급방법 보기</Text>
          <VectorIcon name="help-circle-outline" size={16} color={Color.Grayscale_6} />
        </Row>
      </View>
      <Field title="추가 제공가능 서류">
        <ParagraphInput
          label="추가 제공가능 서류"
          placeholder="위 항목을 제외하고 추가로 제공이 가능한 서류가 있으신 경우 입력해주세요."
          value={form.availableDocument}
          onChangeText={(availableDocument) => change({ availableDocument })}
        />
      </Field>
    </FormPage>
  );
}

const styles = {
  documents: Style({ g: 12 }),
  guide: Style({ self: 'start', g: 4, px: 12, py: 6, r: 16, b: 1 }),
  guideText: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
};
