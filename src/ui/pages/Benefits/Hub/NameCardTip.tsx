/*
 * Shows a tutor the name card of the next level, and a press opens the application page for that
 * coming level, not for the one already held. The current level picks the card: anything below 4
 * leads to 4, then 4 leads to 5 and 5 to 6. Above that there is no card and nothing is drawn.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Parser } from '@/utils/Parser';

/**
 * The numbers in these names do not stand for levels throughout: nameCard2 is shown for level 5
 * and nameCard5 for level 6.
 */
const { nameCard2, nameCard4, nameCard5 } = AppAssets.images.membership;

/**
 * Used for the cards of levels 5 and 6; the one of level 4 has its own sentence.
 */
const upgrade = (name: string) =>
  `다음 멤버십 레벨에서는 ${name}로 명함을 업그레이드 하실 수 있습니다!`;

/** The card that a tutor is working towards; nobody gets further than the last. */
function nextCard(level: number) {
  if (level < 4) {
    const text =
      '멤버십 레벨 4에서는 선생님들이 가장 선호하시는 <스페셜 명함> 혜택이 기다리고 있습니다 :)';
    return { level: 4, picture: nameCard4, text: Parser.unbroken(text) };
  }
  if (level === 4) return { level: 5, picture: nameCard2, text: upgrade('Prestige Class') };
  if (level === 5) return { level: 6, picture: nameCard5, text: upgrade('Supreme Class') };
  return undefined;
}

/** Tells a tutor which name card comes next. */
export function NameCardTip({ level }: { level: number }) {
  const navigation = useAppNavigation();
  const card = nextCard(level);
  if (!card) return null;
  return (
    <PictureRow
      picture={card.picture}
      isRound
      title="벨모과외 멤버십 혜택 Tip"
      text={card.text}
      hasArrow
      style={tip}
      onPress={() => navigation.navigate('ApplyForNameCardPage', { level: card.level })}
    />
  );
}

const tip = {
  ...Style({ mx: 16, p: 16, r: Radius.lg, bgColor: Color.White }),
  boxShadow: `0px 2px 10px ${Color.Scrim_16}`,
};
