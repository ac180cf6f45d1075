/*
 * Shows tutors a floating button that opens the case form, with a tooltip beside it. The place it
 * receives is passed on to the form, and its toast reports a stored case once the form answers.
 * The limit is checked against the shared count first, so a tutor who has reached it is told
 * without opening the form.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';

import { MOST_CASES, PassCaseCountState, TOO_MANY, WRITTEN } from './caseCount';
import type { PassCaseWriteParams } from './params';

/**
 * The opener gives no onComplete, as the button supplies its own.
 */
interface Props extends Omit<PassCaseWriteParams, 'onComplete'> {
  showToast: ShowToast;
}

/** Ends a list, whose last row would else lie under the button. */
export const roomForWriteBtn = <View style={{ height: 88 }} />;

/** Leads tutors to the form for a case of their own. */
export function PassCaseWriteBtn({ showToast, ...place }: Props) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser({ required: false });
  // An unknown count is taken as 0 and lets the press through; useWriteCase asks the server again
  // before it sends.
  const count = useAtomValue(PassCaseCountState) ?? 0;
  // Only tutors get a tooltip key, since nobody else sees the button.
  const tip = useTooltip(1, [isTutor ? 'passcase_write_btn' : undefined]);

  const write = () => {
    // The tooltip goes first, so it is hidden on either way out.
    tip.updateTooltipVisibility(0, false);
    if (count >= MOST_CASES) return showToast(TOO_MANY);
    navigation.navigate('PassCaseWritePage', {
      ...place,
      onComplete: (isWritten) => isWritten && showToast(WRITTEN),
    });
  };

  // Comes after the hooks, which must run in each render whoever is logged in.
  if (!isTutor) return null;
  return (
    <View style={styles.place} ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}>
      <View
        ref={(view) => void (tip.toolTipViewRefs.current[0] = view)}
        onLayout={() => tip.setDisplayArea(0)}
      >
        <ThrottledPressable aria-label="내 합격사례 등록" onPress={write}>
          <SizedImage source={AppAssets.images.button.btn_passcase_write} size={64} />
        </ThrottledPressable>
        {tip.renderTooltip(0, '내 합격사례 등록하고 활동점수 받기', 'left', -3.5, -0.2)}
      </View>
    </View>
  );
}

const styles = { place: Style({ position: { b: 16, r: 16 } }) };
