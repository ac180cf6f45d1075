/*
 * Explains in a bottom sheet, with a fixed text and a list of documents, what a tutor can have
 * verified. It reads no record and saves nothing; its button just closes the sheet.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { useAnswer } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { ScrollView, Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/**
 * The order here is the order on screen. Each `name` is also the React key, so two entries must
 * not share one.
 */
const documents = [
  {
    name: '개인과외교습자 신고증명서 / 재학증명서',
    text: '대면과외를 진행하는 선생님이 인증하는 서류에요. 대학(원)에 현재 재학중인 선생님은 재학증명서로 대체하여 인증할 수 있어요.',
  },
  { name: '사업자등록증', text: '현금영수증 발행이 가능한 선생님이 인증하는 서류에요.' },
  {
    name: '통신판매업 신고증 / 화상과외 관련 업종을 추가한 사업자등록증',
    text: '화상과외를 진행하는 선생님이 인증하는 서류에요.',
  },
];

/** Explains which documents stand behind the marks of a tutor. */
export default function BusinessAuthDocCertiGuideModal() {
  // Called without an argument, since nothing has to follow the closing. The arrow function in
  // `onPress` keeps the press event from being passed in as one.
  const { closeAndAnswerLater } = useAnswer();
  // The divider comes before each entry but the first, so three documents get two lines and none
  // at the edges. The `Fragment` carries the key because divider and document are siblings without
  // a wrapper.
  return (
    <BottomSheet
      title="과외 영업에 필요한 서류 인증이란?"
      backButtonEnabled={false}
      contentContainerStyle={styles.sheet}
    >
      <ScrollView style={styles.content}>
        <Text style={styles.text}>
          선생님이 <Text style={styles.marked}>과외 영업에 필요한 서류를 인증</Text>하면 인증 마크가
          표시됩니다. 선생님의 대학 학적상태, 대면/화상과외 진행 유무에 따라 인증하는 서류가 다를 수
          있어요.
        </Text>
        <View style={styles.box}>
          {documents.map(({ name, text }, index) => (
            <Fragment key={name}>
              {index > 0 && <Divider width="100%" />}
              <View style={styles.document}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.description}>{text}</Text>
              </View>
            </Fragment>
          ))}
        </View>
      </ScrollView>
      <TextButton title="확인" style={styles.button} onPress={() => closeAndAnswerLater()} />
    </BottomSheet>
  );
}

/**
 * `flexGrow: 0` on the content undoes the growth a `ScrollView` has by default, so the sheet isn't
 * stretched by a short text.
 */
const styles = {
  sheet: Style({ px: 16, pt: 8, pb: 8 }),
  content: { flexGrow: 0 },
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  marked: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  box: Style({ mt: 16, px: 16, r: 8, bgColor: Color.Grayscale_1 }),
  document: Style({ py: 14, g: 4 }),
  name: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
  description: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  button: { marginTop: 20 },
};
