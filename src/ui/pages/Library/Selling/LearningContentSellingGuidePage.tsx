/*
 * Shows a fixed guide for sellers: a heading, a numbered list of what to prepare, and an e-mail
 * address with a button that copies it. The page loads nothing and keeps no state of its own; the
 * address comes from the settings and the list from `wanted`.
 */
import { settings } from '@/settings';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import { Utility } from '@/utils/Utility';

/**
 * The place in this array gives the number, so the entry at index 0 is shown as 1. The texts also
 * serve as React keys and must differ from one another. The sentence above the list names 4 items
 * in fixed words, so adding or removing an entry means changing that sentence too.
 */
const wanted = [
  '어떤 자료를 판매할 것인지에 대한 계획',
  '연락 받으실 휴대폰 번호',
  '벨모과외 아이디 혹은 회사명',
  '판매하실 자료의 PDF 샘플 자료',
];

/** Tells who has study files to sell what to send, and where. */
export default function LearningContentSellingGuidePage() {
  const copy = useCopyText(Utility.NormalToast);
  // One value is both shown and copied, so the member gets the address that is on the screen.
  const address = settings.contentPartnership;
  return (
    <PageView title="자료 판매하기" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <SizedImage
          source={AppAssets.images.illustration._60.bookcash3x}
          size={100}
          style={styles.picture}
        />
        <Text role="heading" aria-level={2} style={styles.title}>
          {'벨모과외 학습자료에서\n자료를 판매하고 싶으신가요?'}
        </Text>
        <Text style={styles.text}>
          {
            '다음 4가지 자료를 안내된 이메일로 보내주세요.\n영업일 3일 이내로 학습자료 담당자가 연락드릴게요!'
          }
        </Text>
        {wanted.map((item, index) => (
          <Text key={item} style={styles.item}>{`${index + 1}  ${item}`}</Text>
        ))}
        <Row style={styles.address}>
          <Column style={styles.texts}>
            <Text style={styles.caption}>이메일주소</Text>
            <Text style={styles.mail}>{address}</Text>
          </Column>
          <TextButton
            title="이메일복사"
            isSmall
            isOutline
            buttonColor={Color.ZuzodiRizuz_D1}
            onPress={() => void copy(address, '이메일을 복사했어요')}
          />
        </Row>
      </ScrollView>
    </PageView>
  );
}

/**
 * The base that the list items and the address row share. It comes first in their style arrays, so
 * what follows adds to it and would win over it where both set the same property.
 */
const box = Style({ p: 16, r: Radius.md });
const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, py: 24, g: 12 }),
  picture: Style({ self: 'center' }),
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mb: 12, tColor: Color.Grayscale_7 }),
  item: [box, Style({ t: 'b2-r', bgColor: Color.Grayscale_1 })],
  address: [box, Style({ g: 12, bgColor: Color.ZuzodiRizuz_L3 })],
  texts: Style({ layout: ['fit'], g: 4 }),
  caption: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  mail: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
