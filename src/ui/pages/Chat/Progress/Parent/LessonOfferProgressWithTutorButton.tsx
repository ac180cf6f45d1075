/*
 * Draws the buttons for the next step of a student or parent in a directly paid deal.
 * `parentDealButtons` names the buttons that fit the offer, and a table turns each name into a
 * title, a look and an action. The actions all come from `steps`, which the room passes in. When
 * the button for going on after a trial is among them, a tooltip explains it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import type { LessonOffer } from '@/records/offer';
import { isConvertingTrial } from '@/rules/deal';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';

import { type ParentDealButton, parentDealButtons } from '../roomProgress';
import { looks, type ProgressButton, ProgressButtons } from '../ProgressButtons';
import type { useParentDealSteps } from './useParentDealSteps';

interface Props {
  offer: LessonOffer;
  steps: ReturnType<typeof useParentDealSteps>;
}

/** Once on this device: what the lessons after a trial are registered for. */
function ConversionTip({ offer }: Pick<Props, 'offer'>) {
  // The offer id is part of the key, so the tip is remembered for each offer separately.
  const tip = useTooltip(1, [`chatroom_with_tutor_demo_class_${offer.id}`]);
  const { setDisplayArea } = tip;
  // The tooltip has a single area, number 0; the refs and the call to `renderTooltip` below must
  // use the same index.
  useEffect(() => setDisplayArea(0), [setDisplayArea]);
  return (
    <View ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}>
      <View ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}>
        {tip.renderTooltip(
          0,
          '버튼을 눌러 수업정보를 등록하면 문제 발생 시\n벨모과외에서 도움받을 수 있어요.',
          'bottom',
          0,
          0.6,
          1,
          '시범수업 후\n정식으로 수업을 진행하기로 결정하셨나요?',
        )}
      </View>
    </View>
  );
}

/** The next step of the student or parent in a deal that is paid directly. */
export function LessonOfferProgressWithTutorButton({ offer, steps }: Props) {
  // The handlers below are shared by several buttons, which differ only in title or icon.
  const { OpenMatching, openCompleteLessonMatching, navigateCompleteWriteRewardPage } = steps;
  const decided = { ...looks.decided, onPress: () => void navigateCompleteWriteRewardPage() };
  const lessons = { ...looks.parentsLessons, onPress: () => void openCompleteLessonMatching() };
  const tell = {
    ...looks.next,
    // Hands over the matching as it stands and whether this is the change from a trial to regular
    // lessons.
    onPress: () => OpenMatching(offer.matching, isConvertingTrial(offer)),
  };
  // The same action as `tell`, with a checkmark added.
  const check = { ...tell, icon: 'checkmark' } as const;
  // `Record` demands an entry for each `ParentDealButton`, so a new name does not compile until it
  // has a button here. `decide` replaces the inherited `onPress`, as it opens the form without any
  // earlier matching.
  const all: Record<ParentDealButton, ProgressButton> = {
    lessons: { ...lessons, title: '이 선생님과의 수업' },
    convert: { ...tell, title: '정식으로 수업하기로 결정' },
    trial: { ...lessons, title: '시범수업 정보' },
    decided: { ...decided, title: '이 선생님으로 결정 완료' },
    conversionDecided: { ...decided, title: '선생님과 정식 수업 결정' },
    decide: { ...check, title: '이 선생님으로 결정하기', onPress: () => OpenMatching() },
    claim: { ...check, title: '성사등록하고 페이백받기' },
    claimConversion: { ...check, title: '정식수업 페이백받기' },
  };
  // The order of the names is the order of the buttons on the screen.
  const names = parentDealButtons(offer);
  // Raised above its siblings, as the tooltip may reach beyond the bar and would otherwise be
  // drawn over.
  return (
    <View style={{ zIndex: 999 }}>
      <ProgressButtons buttons={names.map((name) => all[name])} />
      {names.includes('convert') && <ConversionTip offer={offer} />}
    </View>
  );
}
