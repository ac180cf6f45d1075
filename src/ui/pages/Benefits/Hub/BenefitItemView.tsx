/*
 * Draws one benefit as a card and carries out what a press on it leads to. The decisions are made
 * in levelBenefits: isPressable settles whether the card gets a button label and a press handler,
 * and benefitStep names the step, which the switch here turns into a link, a toast, a page or a
 * change of tab. Two levels pass through: the group's goes to the step and to the application
 * pages, the member's own only to the interview guide.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { MembershipBenefit } from '@/records/membership';
import { Color, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Label } from '@/ui/components/labels/Label';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Utility } from '@/utils/Utility';

import { BenefitNewsInterviewContents } from '../Guides/BenefitNewsInterviewContents';
import { benefitStep, isPressable } from './levelBenefits';

interface Props {
  item: MembershipBenefit;
  /** Of the group in which it stands. */
  level: number;
  /** The member's own. */
  myLevel: number;
  /** Opens the tab that the benefit leads to. */
  moveTab: () => void;
  /**
   * Without it, a step that only has something to say passes silently.
   */
  showToast?: ShowToast;
}

/**
 * The same id stands in `details` of levelBenefits, where it leads to the application page; both
 * must be changed together.
 */
const BUS_ADVERTISEMENT = 152;

/** One benefit of the membership. The whole card is the button. */
export function BenefitItemView({ item, level, myLevel, moveTab, showToast }: Props) {
  const navigation = useAppNavigation();
  const { id, title, description, icon, buttonName, specialBenefit } = item;
  // A benefit without special looks gives an empty object here, so all four are undefined and the
  // default colours apply.
  const { tag, tagBackgroundColor, tagTextColor, backgroundColor } = specialBenefit ?? {};

  function pressBanner() {
    const step = benefitStep(item, level);
    // Without a step, as for a detail whose id is not listed, no case matches and the press does
    // nothing.
    switch (step?.kind) {
      case 'open':
        return Utility.OpenURL(step.url);
      case 'say':
        return showToast?.(step.text);
      case 'nameCard':
        return navigation.navigate('ApplyForNameCardPage', { level });
      case 'busAdvertisement':
        return navigation.navigate('ApplyForBusAdvertisementPage', { level });
      case 'interview':
        // The member's own level counts here, not the group's: the guide says 0.02% to a member of
        // level 6 and 0.2% to others, whichever group the card stands in.
        return navigation.navigate('BenefitDetailPage', {
          contents: <BenefitNewsInterviewContents level={myLevel} />,
        });
      case 'tab':
        return moveTab();
    }
  }

  return (
    <PictureRow
      picture={icon?.fileUrl}
      size={40}
      isPictureLast
      marks={
        <>
          {!!tag && (
            <Label
              title={tag}
              color={tagBackgroundColor || Color.ZidudiVov_D1}
              fontColor={tagTextColor || Color.White}
              style={styles.mark}
            />
          )}
          {level === 6 && id === BUS_ADVERTISEMENT && (
            <Label color={Color.VelmosBlue_L02} style={styles.mark}>
              <VectorIcon name="arrow-up" size={12} color={Color.VelmosBlue} />
              <Text style={styles.odds}>Lv.5 선생님 대비 선정확률 10배</Text>
            </Label>
          )}
        </>
      }
      title={title}
      text={description}
      label={isPressable(item) ? buttonName : undefined}
      style={[styles.card, !!backgroundColor && { backgroundColor }]}
      onPress={isPressable(item) ? pressBanner : undefined}
    />
  );
}

const styles = {
  card: Style({ p: 16, r: Radius.md, bgColor: Color.Grayscale_1 }),
  mark: Style({ self: 'start', g: 2 }),
  odds: Style({ t: 'c2-m', tColor: Color.VelmosBlue }),
};
