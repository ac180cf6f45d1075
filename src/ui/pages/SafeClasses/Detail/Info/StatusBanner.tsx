/*
 * Shows one banner about the next period, or none. bannerOf picks a key from the class, the
 * journals and the role; that key selects the wording and picture from a table and decides which
 * extra controls appear. 'requestNext' brings the buttons to end the lessons or ask for payment,
 * 'waitingForRequest' the details the parent has entered, and the two checking keys a button to
 * customer support. To add a banner, give it an entry in the table and, if it needs controls, a
 * condition in StatusBanner.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { decisionOf } from '@/rules/class';
import { settings } from '@/settings';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { bannerOf, type ClassBanner, nextPeriodLabel } from '../classDetail';
import type { ClassPart } from './types';

const { searching, _100 } = AppAssets.images.illustration;

/**
 * What one banner says and shows, apart from its controls.
 */
interface Words {
  /**
   * A function, because most titles contain the label of the next period, which is known only at
   * render time.
   */
  title: (next: string) => string;
  /**
   * May be left out, as 'nextPaid' does; the line is then not rendered.
   */
  text?: string;
  picture: SizedImageProps['source'];
}

/**
 * Shared by 'nextRequested' and 'nextScheduled', which differ in text and picture. With '2개월' as
 * next, the second line reads '2개월 수업료 결제를 요청했어요'.
 */
const asked = (next: string) => `다음 수업을 위한\n${next} 수업료 결제를 요청했어요`;
/**
 * The common part of both checking banners; each spreads it and adds its own title.
 */
const checking = {
  text: '수업료 납부 후 10분 뒤에도 입금이 확인되지 않는 경우 고객센터에 문의해주세요.',
  picture: searching,
};
/**
 * The Record type makes TypeScript demand an entry for each ClassBanner value, so a new value does
 * not compile until its words are written here.
 */
const words: Record<ClassBanner, Words> = {
  nextPaid: {
    title: (next) => `학부모님이\n${next} 수업료 결제를 완료했어요`,
    picture: searching,
  },
  requestNext: {
    title: (next) => `다음 수업을 위해\n${next} 수업료 결제를 요청해주세요`,
    text: '학부모님과 수업을 계속 진행하기로 하셨다면 수업료 결제를 요청해주세요.',
    picture: _100.receipt,
  },
  nextRequested: {
    title: asked,
    text: '수업정보를 잘못 입력하셨다면, [수업정보 수정] 버튼을 눌러 수정할 수 있어요.',
    picture: searching,
  },
  nextScheduled: {
    title: asked,
    text: '학부모님에게는 다음 회차의 첫 수업일이 시작되기 7일 전에 결제 요청 메시지를 전송할게요.',
    picture: _100.receipt,
  },
  waitingForRequest: {
    // Takes no label: this title speaks of regular lessons in general, whatever period comes next.
    title: () => '선생님의 정규수업 결제 요청을 기다리고 있어요',
    text: '결제 요청받은 수업료를 결제하면 선생님과의 수업이 시작됩니다.',
    picture: searching,
  },
  checkingNext: {
    title: (next) => `${next} 수업료 입금 내역을 확인하고 있어요`,
    ...checking,
  },
  checkingMakeUp: { title: () => '보충 수업료 입금 내역을 확인하고 있어요', ...checking },
};

function RequestButtons({ class_, counterpart, showToast }: ClassPart) {
  const navigation = useAppNavigation();
  // Ending only opens the cancellation sheet. The toast is left to the sheet's callback, so a
  // press that is not carried through there claims nothing.
  const end = () =>
    navigation.navigate('CancelEscrowPaymentBottomSheetModal', {
      classId: class_.id ?? 0,
      targetUser: counterpart,
      onCancelEscrowPayment: () => showToast?.('안심결제 해지 신청이 완료되었습니다.'),
    });
  // In the second button style follows the spread of button and so replaces Layout.fit with flex
  // 2. Were the order reversed, the spread would win and the button would lose its width.
  return (
    <ButtonRow>
      <TextButton
        title="수업 종료"
        buttonColor={Color.VelmosBlue_L25}
        textColor={Color.VelmosBlue_D1}
        {...button}
        onPress={end}
      />
      <TextButton
        title="수업료 결제 요청하기"
        buttonColor={Color.VelmosBlue}
        {...button}
        style={styles.wide}
        onPress={() =>
          navigation.navigate('EscrowPaymentInfoPage', { isRequestPaymentNextPlan: true, class_ })
        }
      />
    </ButtonRow>
  );
}

/** What the parent has told alone. */
function Decision({ class_ }: Pick<ClassPart, 'class_'>) {
  const { firstLessonDate, lessonFee } = decisionOf(class_);
  // The date decides alone: without it the box is left out, even if a fee is known.
  if (!firstLessonDate) return null;
  return (
    <View style={styles.decision}>
      <Text style={styles.decisionTitle}>내가 입력한 정규수업 정보</Text>
      <LabeledValueText label="첫 수업일">{Parser.formatDate(firstLessonDate)}</LabeledValueText>
      <LabeledValueText label="첫 달 수업료">{Parser.won(lessonFee)}</LabeledValueText>
    </View>
  );
}

/** How the next period stands, and what is to be done about it. */
export function StatusBanner(part: ClassPart) {
  const { class_, journals, isTutor } = part;
  // Both sides go through the same call; the role is passed along so that the choice can depend on
  // it.
  const banner = bannerOf(class_, journals, { isTutor });
  // Has to precede the lookup in words, which has no entry for a missing banner.
  if (!banner) return null;
  const { title, text, picture } = words[banner];
  // Both checking texts tell the reader to contact customer support, so the button for it goes
  // with these two keys.
  const isChecking = banner === 'checkingNext' || banner === 'checkingMakeUp';
  return (
    <View style={styles.banner}>
      <Row style={styles.top}>
        <View style={[Layout.fit, styles.texts]}>
          <Text style={styles.title}>{title(nextPeriodLabel(class_))}</Text>
          {!!text && <Text style={styles.text}>{text}</Text>}
          {isChecking && (
            <TextButton
              {...outline}
              isSmall
              title="고객센터 문의하기"
              style={styles.help}
              onPress={() => Utility.OpenURL(settings.customerCentre)}
            />
          )}
        </View>
        <SizedImage source={picture} size={72} />
      </Row>
      {banner === 'requestNext' && <RequestButtons {...part} />}
      {banner === 'waitingForRequest' && <Decision class_={class_} />}
    </View>
  );
}

/**
 * Spread into both request buttons; a style given after the spread replaces this one rather than
 * merging with it.
 */
const button = { isSmall: true, style: Layout.fit };
const styles = {
  banner: Style({ p: 16, g: 16, bgColor: Color.VelmosBlue_L4 }),
  top: Style({ item: 'start', g: 12 }),
  texts: Style({ g: 6 }),
  title: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  help: Style({ self: 'start', mt: 6 }),
  wide: { flex: 2 },
  decision: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.White }),
  decisionTitle: Style({ t: 'b1-b', mb: 4, tColor: Color.Grayscale_9 }),
};
