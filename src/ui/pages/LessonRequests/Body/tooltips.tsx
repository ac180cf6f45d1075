/*
 * Holds the texts and placement of the explanations on a request's page and connects them to the
 * shared tooltip hook. `useBodyTooltips` creates the state once for the page, `holds` registers
 * the view a bubble may span, and `Explained` wraps the tappable part and renders its bubble. All
 * three must work with the same `tips`, because they find each other by a name's index in `names`.
 */
import type { ReactNode } from 'react';
import type { ViewInstance } from 'react-native';

import { Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { TooltipAnchor } from '@/ui/components/tooltip/TooltipAnchor';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';

export type TooltipName = 'child' | 'identity' | 'temperature' | 'reviews';

interface Entry {
  text: string;
  highlight?: string;
  leftRatio?: number;
  topRatio?: number;
  triangleRatio?: number;
}

const forTutors = `아직 본인인증을 진행하지 않은 회원이지만,
제안을 보내실 수 있어요!

선생님의 제안에 해당 회원님이 답장을
하기 위해서는 필수적으로 본인인증을
완료해야 하는 만큼, 본인인증을 하지 않는다면
상담 진행 자체가 불가능하니
안심하고 제안을 보내보세요!
(즉, 선생님의 제안에 답장이 온다면
본인인증이 완료된 상태입니다.)`;
const forOthers = `본인인증을 완료하지 않아도,
모집공고를 등록하고 노출할 수 있어요.

단 과외 상담을 진행하기 위해서는 
필수적으로 본인인증을 완료해야 해요.
(즉, 본인인증을 완료하지 않으면
선생님과 상담을 진행할 수 없어요.)`;

/**
 * The position in this list is the tooltip's index for the refs, the anchors and the bubbles, and
 * its length sizes the hook's state. A name added to `TooltipName` belongs here too: the compiler
 * does not ask for it, and `indexOf` would give -1.
 */
const names: TooltipName[] = ['child', 'identity', 'temperature', 'reviews'];

const entries = (isTutor: boolean): Record<TooltipName, Entry> => {
  // Both texts end in a sentence that begins with '(즉,', and the highlight is cut from there to
  // the end. Reworded texts must keep that mark: without it `indexOf` gives -1 and `slice(-1)`
  // leaves just the last character.
  const identity = isTutor ? forTutors : forOthers;
  return {
    child: {
      text: '자녀의 신원을 인증하면 선생님들에게\n더 높은 신뢰를 얻을 수 있어요',
      leftRatio: 1.4,
      topRatio: 1,
    },
    identity: {
      text: identity,
      highlight: identity.slice(identity.indexOf('(즉,')),
      leftRatio: 1.4,
      topRatio: 1,
    },
    temperature: {
      text: '평판온도는 대화 또는 수업을 진행한 상대 회원님으로부터\n받은 피드백을 종합하여 만든 지표에요',
      triangleRatio: 0.7,
    },
    reviews: {
      text: '이 공고로 과외가 성사된 선생님이\n직접 작성한 후기에요',
      leftRatio: 1,
      topRatio: 1,
      triangleRatio: 1.8,
    },
  };
};

/** The explanations on the page of a request. */
export function useBodyTooltips(isTutor: boolean) {
  const tip = useTooltip(names.length, ['', 'tutee_parent_uncertified']);
  // `isTutor` travels with the tooltip state, so that `Explained` can choose the text without a
  // further prop.
  return { ...tip, isTutor };
}

export type BodyTooltips = ReturnType<typeof useBodyTooltips>;

/** For the view over whose width the bubbles of these names may reach. */
export const holds =
  ({ toolTipParentViewRefs }: BodyTooltips, ...held: TooltipName[]) =>
  (view: ViewInstance | null) => {
    // One view can serve several names: `holds(tips, 'child', 'identity')` fills places 0 and 1.
    // React calls this with null when the view goes away, which clears the places again.
    for (const name of held) toolTipParentViewRefs.current[names.indexOf(name)] = view;
  };

interface AnchorProps {
  tips: BodyTooltips;
  name: TooltipName;
  /** False: the bubble stays away. */
  isExplained?: boolean;
  children: ReactNode;
}

/** A tap opens or closes the explanation below it. */
export function Explained({ tips, name, isExplained = true, children }: AnchorProps) {
  // The same index goes to the bubble and to its anchor; with different ones a tap would open
  // another explanation.
  const index = names.indexOf(name);
  const { text, highlight, leftRatio, topRatio, triangleRatio } = entries(tips.isTutor)[name];
  // With `isExplained` false the value is false and no bubble is drawn, though the children stay
  // in their anchor. The two undefined arguments only hold their places so that `highlight`
  // arrives as the ninth.
  const bubble =
    isExplained &&
    tips.renderTooltip(
      index,
      text,
      'bottom',
      leftRatio,
      topRatio,
      triangleRatio,
      undefined,
      undefined,
      highlight,
    );
  return (
    <Row style={styles.raised}>
      <TooltipAnchor tip={tips} index={index} bubble={bubble} style={styles.button}>
        {children}
      </TooltipAnchor>
    </Row>
  );
}

const styles = { raised: Style({ z: 1 }), button: Style({ g: 4 }) };
