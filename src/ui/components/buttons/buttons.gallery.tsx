/*
 * Exports one gallery section that draws the buttons of this folder with sample titles. Each item
 * pairs a name with a `render` function, and the three styles below only space or align the
 * samples. The looks are spread into TextButton as plain props, which shows how a screen combines
 * them with `isSmall` or an icon.
 */
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { ButtonRow } from './ButtonRow';
import { GuideButton } from './GuideButton';
import { GuideCard } from './GuideCard';
import { beside, HeartButton } from './HeartButton';
import { green, lightGreen, outline, quiet, restingOutline } from './looks';
import { TextButton } from './TextButton';
import { TextWithButton } from './TextWithButton';
import { UnderlineTextButton } from './UnderlineTextButton';

const list = Style({ g: 8 });
const line = Style({ g: 8, wrap: true });
/**
 * Keeps a sample as wide as its content, where a column would by default stretch it to the full
 * width.
 */
const left = Style({ item: 'start' });

/**
 * `satisfies` checks the literal below against the section type, and `as` then exports it under
 * that general type instead of its narrow one.
 */
export default {
  title: '버튼',
  items: [
    {
      name: 'TextButton',
      // The second sample differs from the first only in `disabled`, which halves its opacity to
      // 0.5.
      render: () => (
        <Column style={list}>
          <TextButton title="요청 보내기" />
          <TextButton title="요청 보내기" disabled />
          <TextButton title="다시 쓰기" isOutline />
          <TextButton {...outline} title="채팅내역 보기" />
          <TextButton title="삭제" icon="trash" buttonColor={Color.ZidudiVov} />
        </Column>
      ),
    },
    {
      name: 'TextButton isSmall, outline 등',
      // `outline` and `restingOutline` share the border colour and differ only in the caption,
      // Grayscale_7 against Grayscale_4.
      render: () => (
        <Row style={line}>
          <TextButton {...outline} isSmall title="작성가이드" />
          <TextButton {...outline} isSmall title="펼치기" endIcon="chevron-down" />
          <TextButton {...restingOutline} isSmall title="수정하기" />
          <TextButton {...quiet} isSmall title="변경" />
          <TextButton {...lightGreen} isSmall title="수업 정보" />
          <TextButton {...green} isSmall title="확인하기" />
        </Row>
      ),
    },
    {
      name: 'ButtonRow',
      // The titles differ in length on purpose: when the second wraps, the first has to grow to
      // the same height. `Layout.fit` goes to the outer View of each button, not to its box.
      render: () => (
        <ButtonRow>
          <TextButton {...quiet} title="다음에" style={Layout.fit} />
          <TextButton title="내용을 모두 읽었고 이에 동의합니다" style={Layout.fit} />
        </ButtonRow>
      ),
    },
    {
      name: 'GuideButton',
      render: () => (
        <Column style={left}>
          <GuideButton onPress={() => {}} />
        </Column>
      ),
    },
    {
      name: 'GuideCard',
      render: () => (
        <GuideCard
          picture={AppAssets.images.illustration.searching}
          title="나에게 딱 맞는 선생님을 찾아보세요"
          text="지금 바로 선생님을 찾아보실 수 있어요."
          label="과외선생님 찾기"
          onPress={() => {}}
        />
      ),
    },
    {
      name: 'HeartButton',
      // The empty handlers matter: without `onPress` a HeartButton leaves out its label and
      // pressed state and only shows its count.
      render: () => (
        <Row style={line}>
          <HeartButton isOn color={Color.ZuzodiRizuz} onPress={() => {}}>
            12
          </HeartButton>
          <HeartButton isOn={false} color={Color.ZuzodiRizuz} onPress={() => {}}>
            0
          </HeartButton>
          <TextButton title="지원하기" style={beside} />
        </Row>
      ),
    },
    {
      name: 'TextWithButton',
      // The first sample has no children and so shows its placeholder, the second shows a value.
      render: () => (
        <Column style={list}>
          <TextWithButton placeholder="학과를 선택해주세요" buttonText="학과명 검색" />
          <TextWithButton buttonText="학과명 검색">국어교육과</TextWithButton>
        </Column>
      ),
    },
    {
      name: 'UnderlineTextButton',
      render: () => (
        <Column style={left}>
          <UnderlineTextButton title="인증번호 재전송" />
        </Column>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
