/*
 * Shows the form components in the gallery with sample data, each entry naming the components that
 * its `render` draws. Samples that need state live in `Fields` and `Inputs`, because hooks need a
 * function of their own; the rest are drawn inline with fixed props. Nothing typed or pressed here
 * leaves the gallery.
 */
import { useState } from 'react';

import { Style } from '@/theme';
import { useInput } from '@/ui/components/forms/useInput';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Column } from '../layout/Column';
import { CText } from '../text/CText';
import { EditableText } from './EditableText';
import { FeeInput } from './FeeInput';
import { FormFooter } from './FormFooter';
import { FormHeader } from './FormHeader';
import { FormSection } from './FormSection';
import { FormTextInput, FormTextInputWithDelete } from './FormTextInput';
import { FormTitle } from './FormTitle';
import { LabeledPickerButtonBox } from './LabeledPickerButtonBox';
import { LabeledSelectBox } from './LabeledSelectBox';
import { LabeledTextInputBox } from './LabeledTextInputBox';
import { LineInput } from './LineInput';
import { ListButton } from './ListButton';
import { ParagraphInput } from './ParagraphInput';
import { ProfileFormInput } from './ProfileFormInput';

const list = Style({ g: 16 });
/**
 * One width for the labels that stand beside their boxes, so that those boxes start at the same
 * place.
 */
const label = { width: 64 };
/**
 * Stands in for handlers in samples where the press has no effect, as some parts are drawn only
 * when a handler is given, such as the clear icon of `ListButton`.
 */
const nothing = () => {};
const banks = [
  { code: '88', name: '신한은행' },
  { code: '92', name: '토스뱅크' },
];

/**
 * Two fields driven by `useInput`. The title starts filled so that its delete button has something
 * to clear, and the footer counts the length of the second text as it is typed. The phone number
 * is disabled, so `ProfileFormInput` draws it as plain text with the button still beside it.
 */
function Fields() {
  const text = useInput('');
  const title = useInput('중3 수학 과외 구해요');
  return (
    <Column style={list}>
      <FormTitle isRequired>제목</FormTitle>
      <FormTextInputWithDelete
        inputProps={title.props}
        placeholder="제목을 입력해주세요."
        showDeleteBtn
        onPressDeleteBtn={() => title.setValue('')}
      />
      <FormTitle>휴대폰 번호</FormTitle>
      <ProfileFormInput disabled label="휴대폰 번호" value="010-0000-0101">
        <TextButton isSmall title="변경" />
      </ProfileFormInput>
      <FormTitle>내용</FormTitle>
      <FormTextInput
        inputProps={text.props}
        placeholder="내용을 입력해주세요."
        multiline
        style={{ height: 120 }}
      />
      <FormFooter
        textLength={text.value.length}
        recommendedTextLength={100}
        onGuidePress={nothing}
      />
    </Column>
  );
}

/**
 * `LineInput` and `ParagraphInput` share one `text`, so what is typed in either appears in both.
 * The fee has a state of its own, held as a string of digits.
 */
function Inputs() {
  const [text, setText] = useState('');
  const [fee, setFee] = useState('400000');
  return (
    <Column style={list}>
      <LineInput
        label="기타 이유"
        placeholder="기타 이유를 알려주세요"
        value={text}
        onChangeText={setText}
      />
      <ParagraphInput
        label="내용"
        placeholder="내용을 알려주세요"
        value={text}
        onChangeText={setText}
      />
      <FeeInput label="수업료" value={fee} onChangeText={setFee} />
    </Column>
  );
}

/**
 * `satisfies` checks the literal against the type, and `as` then exports it as a plain
 * `GallerySection` rather than the narrower type of the literal.
 */
export default {
  title: '양식',
  items: [
    {
      name: 'FormSection',
      render: () => (
        <FormSection title="과외 방식" isRequired description="다중선택 가능">
          <CText>대면과외</CText>
        </FormSection>
      ),
    },
    {
      name: 'ListButton',
      // The states of a row in turn: without a value, with one, with one that can be cleared, and
      // greyed. Only the third has both a description and `onPressValueDelete`, so there alone the
      // clear icon replaces the chevron. The last also shows children beneath the row.
      render: () => (
        <Column>
          <ListButton title="과목" onPress={nothing} />
          <ListButton title="과목" description="국어, 수학 외 2개" onPress={nothing} />
          <ListButton
            title="지역"
            description="서울 강남구 논현동, 서울 강남구 대치동"
            onPress={nothing}
            onPressValueDelete={nothing}
          />
          <ListButton title="학과" description="국어교육과" disabled onPress={nothing}>
            <CText style={Style({ px: 15, pb: 12 })}>고른 학교</CText>
          </ListButton>
        </Column>
      ),
    },
    {
      name: 'EditableText',
      // Once without a value, where the placeholder has to speak for it, and once with one.
      render: () => (
        <Column style={list}>
          <EditableText
            label="요청사항"
            placeholder="요청사항을 입력해주세요."
            subValue="선생님에게 보여요."
            isRequired
            onEditPress={() => {}}
          />
          <EditableText
            label="가능 요일"
            value="월, 수, 금"
            subValue="저녁 7시 이후"
            onEditPress={() => {}}
          />
        </Column>
      ),
    },
    {
      name: 'FormHeader',
      render: () => (
        <Column style={list}>
          <FormHeader label="학력" isRequired onEditPress={nothing} />
          <FormHeader label="인증" toolTip="학교 인증을 마치면 표시돼요." />
        </Column>
      ),
    },
    { name: 'FormTextInput', render: Fields },
    { name: 'LineInput, ParagraphInput, FeeInput', render: Inputs },
    {
      name: 'LabeledTextInputBox, LabeledPickerButtonBox, LabeledSelectBox',
      // The text boxes get no `onChangeText` and still take typing, since they keep their own
      // text. The first two boxes have their label beside them, the others have `isCol`. The fee
      // box takes digits and shows its unit behind them; the two after it show the disabled and
      // the error look. The bank list has no default item, so it opens with nothing chosen.
      render: () => (
        <Column style={list}>
          <LabeledPickerButtonBox
            labelText="수업 과목"
            labelStyle={label}
            placeholder="과목 선택"
            onPress={nothing}
          />
          <LabeledTextInputBox
            labelText="수업료"
            labelStyle={label}
            placeholder="숫자만 입력"
            unitLabel="원"
            needNumFormat
          />
          <LabeledTextInputBox isCol labelText="예금주" value="김벨모" disabled />
          <LabeledTextInputBox
            isCol
            isError
            labelText="이메일 주소"
            value="velmo@"
            keyboardType="email-address"
          />
          <LabeledSelectBox isCol labelText="은행" items={banks} />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
