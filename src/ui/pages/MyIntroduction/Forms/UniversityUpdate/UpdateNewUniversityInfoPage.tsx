/*
 * Explains to tutors that universities are now chosen from lists, and leads on to the page where
 * they choose. The text is fixed; only the button works with data, passing on what the first tutor
 * record of the logged-in user holds. Nothing is saved here.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { layMainPageBeneath, useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

import { SearchPicture } from './SearchPicture';

/**
 * The children sit inside one Text, so highlighted parts nested in them flow on within the
 * sentence instead of starting a block of their own.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{children}</Text>
  </View>
);

/**
 * Sets nothing but the colour; as a nested Text it takes size and weight from the text around it.
 */
const Good = ({ children }: { children: string }) => <Text style={styles.good}>{children}</Text>;
const Warning = ({ children }: { children: string }) => (
  <Text style={styles.warning}>{children}</Text>
);

/**
 * One element used in two places, which works because it depends on no props or state of the page.
 */
const line = <Divider width="100%" color={Color.Grayscale_2} />;

/** Tells tutors whose university was free text that it is chosen from lists now. */
export default function UpdateNewUniversityInfoPage() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  useEffect(layMainPageBeneath, []);
  const open = () => {
    // Falls back to an empty object when there is no user or no tutor record. With an empty list
    // of tutors, for example, the next page opens with all three values undefined instead of this
    // line throwing.
    const { univInfo, univGrade, attendingState } = user?.tutors?.[0] ?? {};
    navigation.navigate('SelectUniversityInfoPage', {
      university: univInfo,
      universityGrade: univGrade,
      attendingState,
    });
  };
  // JSX drops the white space around a line break in the source, so the explicit spaces keep words
  // apart next to highlighted parts, and the explicit newlines are what really breaks the text.
  return (
    <PageView style={styles.page}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.sections}>
        <SearchPicture />
        <Section title="대학 정보 입력 방식이 변경됐어요">
          기존 벨모과외에서는 대학명과 학과명을 텍스트로 직접 입력했어요. 이제 새로운 벨모과외에서는{' '}
          <Good>목록에서 선택</Good>할 수 있어요.
        </Section>
        {line}
        <Section title="왜 변경됐나요?">
          목록으로 대학정보를 입력하면 학생, 학부모 회원이 더 쉽고 정확하게 선생님을 검색할 수
          있어요.{'\n'}그러면 학생, 학부모 회원들이 더 많은 과외 상담을 요청하게 됩니다. 또한 정확한
          정보로 과외 상담을 시작하면 상담이 중지되는 확률도 줄게 됩니다.{'\n\n'}즉,{' '}
          <Good>과외매칭이 더 잘 되는 것이죠!</Good>
        </Section>
        {line}
        <Section title="Q. 그러면 완전인증을 다시 진행해야 하나요?">
          기존에 완전인증이 승인 상태인 선생님들은 추가로{' '}
          <Good>완전인증 절차를 거치지 않고 승인됩니다.</Good> 다만 기존에 승인받은 정보와 다른
          대학정보를 선택하시면 완전인증이 반려되니, 꼭 정확한 대학정보를 선택해주세요.
        </Section>
        <Section title="Q. 내 대학명, 학과명이 목록에 없어요.">
          내 대학정보가 목록에 없는 경우 ‘목록에 없음{"'"}을 선택하고{' '}
          <Warning>텍스트로 입력해주세요</Warning>. 벨모과외에서 검토 후, 대학명과 학과명을
          추가해드릴게요. 다만 벨모과외에서 입력한 대학정보를 확인하는 기간동안{' '}
          <Warning>완전인증은 미인증 상태가 됩니다</Warning>.
        </Section>
      </ScrollView>
      <TextButton title="대학정보 다시 등록하기" style={styles.button} onPress={open} />
    </PageView>
  );
}

/**
 * With no padding on the page, the picture and the dividers reach both edges of the scroll view,
 * while sections and button bring their own 16 at the sides.
 */
const styles = {
  page: { padding: 0 },
  sections: { paddingBottom: 24 },
  section: Style({ g: 8, px: 16, py: 24 }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_7 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  good: { color: Color.ZuzodiRizuz_D1 },
  warning: { color: Color.VelmosOrange },
  button: Style({ px: 16, py: 12 }),
};
