/*
 * Lists samples of the layout components for the gallery, each as a name and a render function.
 * Most samples are fixed markup; the form field and the page are components of their own because
 * they use hooks. The styles at the top are shared, and give the samples sizes and backgrounds
 * against which their layout can be seen.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { CircleProfileImage } from '../images/CircleProfileImage';
import { AuthFlag } from '../labels/AuthFlag';
import { Text } from '../native';
import { Fact } from '../text/Fact';
import { IconFact } from '../text/IconFact';
import { LabeledValueText } from '../text/LabeledValueText';
import { usePageToast } from '../toast/usePageToast';
import { Box } from './Box';
import { Column } from './Column';
import { Form } from './Form';
import { PageMessage } from './PageMessage';
import { PageView } from './PageView';
import { Panel } from './Panel';
import { PictureRow } from './PictureRow';
import { RecordHead } from './RecordHead';
import { Row } from './Row';
import { Section } from './Section';

const row = Style({ g: 8 });
/**
 * The grey shows in the gap of 8 between two white sections, and above and below them.
 */
const grey = Style({ g: 8, py: 8, bgColor: Color.Grayscale_1 });
/**
 * Taller than the small block, so that the row's centring in height can be seen.
 */
const block = Style({ w: 40, h: 40, r: 8, bgColor: Color.ZuzodiRizuz_L1 });
const small = Style({ w: 24, h: 24, r: 8, bgColor: Color.ZuzodiRizuz });
/**
 * A page view takes the height its parent gives it, so the sample needs a fixed one.
 */
const frame = Style({ h: 220, b: 1 });

/**
 * Counts the presses, which shows that a handler passes from the form through the row and makes it
 * pressable.
 */
function FormField() {
  const [count, setCount] = useState(0);
  return (
    <Form onPress={() => setCount(count + 1)}>
      <Text style={Style({ t: 'b1-r' })}>{`${count}번 눌렀어요`}</Text>
    </Form>
  );
}

/**
 * A press sets a new toast, the page view receives it as a prop, and its effect then shows it. The
 * second button also passes a duration and a colour, to show a toast that differs from the
 * default.
 */
function Page() {
  const { toast, showToast } = usePageToast();
  return (
    <View style={frame}>
      <PageView toast={toast}>
        <TextButton title="알림 보기" onPress={() => showToast('저장했어요.')} />
        <TextButton
          title="거절 알림 보기"
          isOutline
          style={Style({ mt: 8 })}
          onPress={() => showToast('저장할 수 없어요.', 3000, Color.ZidudiVov_D4)}
        />
      </PageView>
    </View>
  );
}

export default {
  title: '틀',
  items: [
    {
      name: 'Row',
      render: () => (
        <Row style={row}>
          <View style={block} />
          <View style={small} />
          <View style={block} />
        </Row>
      ),
    },
    {
      name: 'Column',
      // The first block is widened to 100 % while the second keeps its 24, which shows the full
      // width of the column beside a child with a size of its own.
      render: () => (
        <Column style={row}>
          <View style={[small, Style({ w: '100%' })]} />
          <View style={small} />
        </Column>
      ),
    },
    {
      name: 'Section',
      render: () => (
        <Column style={grey}>
          <Section title="선생님 정보">
            <Fact label="성별">여자</Fact>
          </Section>
          <Section title="대학 정보">
            <Fact label="대학명">서울대학교</Fact>
          </Section>
        </Column>
      ),
    },
    {
      name: 'Box',
      // A bare string gets the note's text style from the box; elements, as in the second box, are
      // drawn as they are.
      render: () => (
        <Column style={row}>
          <Box>계좌 정보가 정확하지 않으면 혜택을 받기 어려워요.</Box>
          <Box>
            <LabeledValueText label="정산 완료">60,000원</LabeledValueText>
            <LabeledValueText label="정산 예정">180,000원</LabeledValueText>
          </Box>
        </Column>
      ),
    },
    {
      name: 'PictureRow',
      // Three forms of the row: with a label below the texts, with a tinted square, and with a
      // round picture. The square adds 12 on each side, so a picture of 44 stands in one of 68.
      // The round picture keeps the default size of 60 and so gets a radius of 30. Its arrow
      // stands at the end, since there is no label to hold it.
      render: () => (
        <Column style={row}>
          <PictureRow
            picture={AppAssets.images.illustration._60.trophyup}
            title="선생님 랭킹점수 부여"
            text="랭킹이 오르면 목록의 위쪽에 보여요."
            label="자세히 보기"
            onPress={() => {}}
          />
          <PictureRow
            picture={AppAssets.images.illustration.cashback}
            size={44}
            tint={Color.ZuzodiRizuz_L3}
            title="학습자료 찾기 이용방법"
          />
          <PictureRow
            picture={AppAssets.images.membership.nameCard4}
            isRound
            title="선생님 명함"
            text="멤버십 레벨 4부터 신청할 수 있어요."
            hasArrow
            onPress={() => {}}
          />
        </Column>
      ),
    },
    {
      name: 'Panel',
      render: () => (
        <Panel
          image={AppAssets.images.illustration._60.trophyup}
          title="선생님 랭킹 점수"
          description="랭킹이 오르면 목록의 위쪽에 보여요."
          button={{ title: '자세히 보기', onPress() {} }}
        />
      ),
    },
    {
      name: 'RecordHead',
      // The mark stands behind the title, the picture at the right, and the two facts below the
      // title. Their equal label widths make the values start at the same place.
      render: () => (
        <RecordHead
          title="생각자람 수학학원"
          mark={<AuthFlag isAuth />}
          picture={<CircleProfileImage user={{ userRole: 'tutor', gender: 'F' }} size={72} />}
        >
          <IconFact icon="location" label="지역" labelWidth={52}>
            서울 강남구 대치동
          </IconFact>
          <IconFact icon="book" label="과목" labelWidth={52}>
            중등 수학, 고등 수학
          </IconFact>
        </RecordHead>
      ),
    },
    {
      name: 'PageMessage',
      // The message fills its parent and centres itself there, so the height of 320 is what gives
      // it room.
      render: () => (
        <View style={Style({ h: 320 })}>
          <PageMessage title="내용을 찾을 수 없어요" text="삭제된 내용일 수 있어요." />
        </View>
      ),
    },
    { name: 'Form', render: FormField },
    { name: 'PageView', render: Page },
  ],
} satisfies GallerySection as GallerySection;
