/*
 * Shows the text components as samples: the default export is a section whose items pair a name
 * with a `render` function. Samples that need state are small components of their own, because
 * hooks have to run inside a component and `render` is a plain function. The others get fixed
 * props, chosen so that variants of one component stand side by side.
 */
import { useState } from 'react';

import { Color, Font, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { CText } from './CText';
import { CTextInput } from './CTextInput';
import { Dot } from './Dot';
import { DotText } from './DotText';
import { AskedFact, Fact } from './Fact';
import { Facts } from './Facts';
import { FoldButton } from './FoldButton';
import { HighlightText } from './HighlightText';
import { IconFact } from './IconFact';
import { LabeledValueText } from './LabeledValueText';
import { SearchForm } from './SearchForm';
import { StyledDotText } from './StyledDotText';
import { useFolded } from './useFolded';
import { Written } from './Written';

const list = Style({ g: 8 });
const field = Style({ b: 1, r: 8, px: 16, py: 13 });

/**
 * Plays the caller of `SearchForm`, which leaves the value and the focus to its owner. Several of
 * these stand on one page, so `autoFocus` is off; otherwise they would compete for the focus.
 */
function Search({
  start = '',
  ...props
}: {
  /**
   * Only the first value of the field; a later change of it has no effect, as `useState` reads it
   * once.
   */
  start?: string;
  enabled?: boolean;
  autoSearch?: boolean;
}) {
  const [value, setValue] = useState(start);
  const [isFocused, setFocused] = useState(false);
  return (
    <SearchForm
      {...props}
      autoFocus={false}
      placeholder="학교 이름을 검색해주세요"
      onClearPress={() => setValue('')}
      input={{
        value,
        isFocused,
        props: {
          value,
          onChangeText: setValue,
          // The form takes its border colour from `isFocused`, so the field's focus has to come
          // back through this state.
          onFocus: () => setFocused(true),
          onBlur: () => setFocused(false),
        },
      }}
    />
  );
}

/**
 * Holds what the field reports, not what is typed: `123-45a` arrives here as `12345`.
 */
function Digits() {
  const [value, setValue] = useState('');
  return (
    <CTextInput
      value={value}
      onChangeText={setValue}
      valueType="number"
      placeholder="숫자만 쓸 수 있어요"
      style={[Font.style.Body1_R, field]}
    />
  );
}

/**
 * Joins both ends of `useFolded`: `folded` limits and measures the text, `fold` drives the button.
 * The two line breaks make at least three lines, which is more than 2, so the text counts as long
 * and the button appears.
 */
function LongText() {
  // The hook divides the measured height by this line height to count lines, so it must be the
  // height at which the text is really drawn.
  const { folded, fold } = useFolded(2, Font.body1_line_height);
  return (
    <Column style={list}>
      <CText {...folded}>
        {
          '첫날에는 문제집을 펴지 않아요.\n종이를 접고 자르며 놀다가,\n접은 선을 세는 것으로 수업을 시작해요.'
        }
      </CText>
      {fold && <FoldButton {...fold} />}
    </Column>
  );
}

export default {
  title: '글자',
  items: [
    {
      name: 'CText',
      render: () => <CText>선생님이 매주 화요일과 목요일에 방문해서 수업해요.</CText>,
    },
    {
      name: 'HighlightText',
      // The first sample marks all three occurrences of the keyword. In the second the keyword
      // occurs twice, and index 1, counted from 0, marks the one before `하`.
      render: () => (
        <Column>
          <HighlightText text="수학(상), 수학(하) 그리고 수학 I" highlight="수학" />
          <HighlightText
            text="수학(상), 수학(하) 그리고 수학 I"
            highlight="수학("
            highlightIndex={1}
          />
        </Column>
      ),
    },
    {
      name: 'CTextInput',
      render: () => (
        <Column style={list}>
          <Digits />
          <CTextInput
            multiline
            placeholder={'수업 목표를 알려주세요.\n여러 줄로 쓸 수 있어요.'}
            style={[field, { height: 96 }]}
          />
        </Column>
      ),
    },
    {
      name: 'SearchForm',
      // Three states of the icon and field: empty, it offers to search; filled with `autoSearch`,
      // it offers to clear at once; disabled, the placeholder is drawn as plain text.
      render: () => (
        <Column style={list}>
          <Search />
          <Search start="서울대학교" autoSearch />
          <Search enabled={false} />
        </Column>
      ),
    },
    {
      name: 'Fact, AskedFact',
      // The last one has no children, which is the case where `AskedFact` says that the value is
      // missing.
      render: () => (
        <Column style={list}>
          <Fact label="수업과목" isMain>
            미적분, 기하
          </Fact>
          <Fact label="학교 정보">
            <Written>휘문고등학교 (https://example.com)</Written>
          </Fact>
          <AskedFact label="성적" />
        </Column>
      ),
    },
    {
      name: 'IconFact',
      // The first value is cut after one line, the second wraps. The empty `onPress` is enough to
      // give the value its link colour and role.
      render: () => (
        <Column style={list}>
          <IconFact icon="location" label="지역">
            서울 강남구, 서초구
          </IconFact>
          <IconFact isWhole icon="location" label="주소" onPress={() => {}}>
            서울특별시 강남구 테헤란로 152 강남파이낸스센터 지하 1층 별하 영어학원 (역삼동)
          </IconFact>
        </Column>
      ),
    },
    {
      name: 'LabeledValueText',
      render: () => (
        <Column style={list}>
          <LabeledValueText label="수업료">400,000원</LabeledValueText>
          <LabeledValueText label="수업 장소" labelIcon={<Dot />}>
            서울특별시 강남구 역삼동 학생의 집에서 만나서 수업해요
          </LabeledValueText>
        </Column>
      ),
    },
    { name: 'useFolded, FoldButton', render: () => <LongText /> },
    { name: 'Facts', render: () => <Facts>{['고등2학년', '이과', undefined, '남자']}</Facts> },
    {
      name: 'Dot, DotText, StyledDotText',
      // The partial text cuts the sentence into three runs: the words before `14일`, `14일` itself
      // in colour, and the words after it.
      render: () => (
        <Column style={list}>
          <Row style={list}>
            <Dot />
            <Dot size={10} color={Color.ZuzodiRizuz} />
          </Row>
          <DotText>
            상담은 무료이며, 수업을 시작하기로 정한 뒤에 결제해요. 긴 글은 다음 줄에서도 같은
            자리에서 시작해요.
          </DotText>
          <StyledDotText partialText={['14일']} partialStyle={[{ color: Color.ZidudiVov }]}>
            수업을 시작하고 14일 안에 환불할 수 있어요.
          </StyledDotText>
        </Column>
      ),
    },
  ],
} satisfies GallerySection;
