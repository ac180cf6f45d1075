/*
 * Draws the strip that tells a member what comes next in a deal, with a button that opens a longer
 * guide on the web. `Frame` holds the shared layout and the folding, and the two exported guides
 * fill it with their words and their address. `SafePaymentGuide` takes its sentence from
 * `guideTextOf`, by status and side, while `DealGuide` chooses between two fixed texts. Whether
 * the words are folded is known to the frame alone and lasts as long as it stays mounted.
 */
import { useState } from 'react';

import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { useIsCramped } from '@/ui/components/layout/useIsCramped';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage, OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { FAQ_WEB_URL } from '@/utils/webAddresses';

import { guideTextOf } from './roomProgress';
import type { MatchingGuideStatus } from './safePaymentRoom';

interface FrameProps {
  /**
   * Title of the button that opens the guide; it stays in sight when the words are folded.
   */
  button: string;
  onButtonPress: () => void;
  /**
   * Only a starting value: a later change of it neither folds nor unfolds a strip that is already
   * mounted.
   */
  isOpenAtFirst?: boolean;
  /** Without words there is nothing to fold. */
  canFold?: boolean;
  /**
   * The part that folding hides.
   */
  children: React.ReactNode;
}

function Frame({ button, onButtonPress, isOpenAtFirst = true, canFold, children }: FrameProps) {
  // Stands before the early return, as hooks must run in the same order on each render. It also
  // means that a strip hidden for lack of space comes back folded or open as it was.
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  // The messages need the room.
  if (useIsCramped()) return null;
  return (
    <Column style={styles.panel}>
      {isOpen && children}
      <Row style={styles.line}>
        <TextButton {...outline} isSmall title={button} onPress={onButtonPress} />
        {canFold && (
          <Row role="button" aria-expanded={isOpen} hitSlop={10} onPress={() => setOpen(!isOpen)}>
            <Text style={styles.toggle}>{isOpen ? '접기' : '열기'}</Text>
            <VectorIcon
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={16}
              color={Color.Grayscale_6}
            />
          </Row>
        )}
      </Row>
    </Column>
  );
}

interface SafePaymentProps {
  status: MatchingGuideStatus;
  isOpenAtFirst?: boolean;
  /**
   * Goes into the choice of the sentence and also takes away the urgent colour.
   */
  isRefused?: boolean;
}

/** The next step under safe payment, in a sentence. */
export function SafePaymentGuide({ status, isOpenAtFirst, isRefused }: SafePaymentProps) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const text = guideTextOf(status, isTutor, isRefused);
  // Only a tutor who still has to ask for payment sees the coloured text; a refusal turns the same
  // status back to plain grey.
  const isUrgent = isTutor && status === 'need_payment' && !isRefused;
  // Goes into the query that is appended directly to `FAQ_WEB_URL`, so that constant has to end
  // where parameters can begin.
  const category = isTutor ? 72 : 71;
  // A completed deal gets no fold toggle, but the guide button remains. An empty sentence is
  // skipped, so no blank line of text is drawn.
  return (
    <Frame
      button="안심결제 가이드"
      canFold={status !== 'completed'}
      isOpenAtFirst={isOpenAtFirst}
      onButtonPress={() =>
        OpenControlledWebviewPage(navigation, {
          title: '',
          uri: `${FAQ_WEB_URL}userRole=${user?.userRole}&device=${device.systemName}&category=${category}`,
        })
      }
    >
      {!!text && <Text style={isUrgent ? styles.urgent : styles.text}>{text}</Text>}
    </Frame>
  );
}

interface DealProps {
  isOpenAtFirst: boolean;
  /** The lessons so far were a trial. */
  isAfterTrial: boolean;
}

/** Reminds the tutor to register a deal that is paid directly. */
export function DealGuide({ isOpenAtFirst, isAfterTrial }: DealProps) {
  const navigation = useAppNavigation();
  // Can always be folded, since both variants have words.
  return (
    <Frame
      canFold
      isOpenAtFirst={isOpenAtFirst}
      button="성사등록 안내"
      onButtonPress={() => OpenCommonWebviewPage(navigation, { uri: settings.guides.matching })}
    >
      <Text style={styles.text}>
        {isAfterTrial
          ? '시범과외 후, 정식으로 수업이 성사된 경우 정규수업 성사등록을 진행해주시기 바랍니다. '
          : '과외가 성사되면 첫 수업일 전까지 위 버튼을 눌러 성사등록을 진행해주시기 바랍니다. '}
        <Text style={styles.aside}>
          {isAfterTrial ? '(미등록시 규칙 위반 처리)' : '(관련 벨모과외 이용약관 : 제12조 1항)'}
        </Text>
      </Text>
    </Frame>
  );
}

/**
 * `aside` sets nothing but a colour: its text is nested in another and inherits size and weight
 * from there.
 */
const styles = {
  panel: Style({ px: 15, pb: 10, g: 8, bb: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
  line: Style({ flex: 'between' }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
  urgent: Style({ t: 'b2-r', tColor: Color.VelmosBlue_D2 }),
  aside: { color: Color.Grayscale_5 },
  toggle: Style({ t: 'c1-r', mr: 2, tColor: Color.Grayscale_6 }),
};
