/*
 * Shows the calls to action for tutors and for tutees or parents as lists of cards. A list puts
 * its entries in order by the names it was made with, an item looks up the card for its entry, and
 * `CTACard` draws it and handles the press. Removal goes back up by name through `onRemove`, as
 * the list itself holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { CallToAction } from '@/records/cta';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenAuthSelfCompleteDialog } from '@/ui/components/dialogs/openers';
import { useIdentityCheck } from '@/ui/hooks/useIdentityCheck';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';
import { Style } from '@/theme';
import { CTATuteeParentNames, CTATutorNames } from '@/utils/ctaNames';

import { BannerButton } from './BannerButton';
import { type Card, inOrder, tuteeParentCardOf, tutorCardOf } from './cards';
import { goLandingPage } from './goLandingPage';

interface ListProps {
  ctas: CallToAction[];
  /** Takes every card of that name away. */
  onRemove: (name: string) => void;
}

interface ItemProps {
  cta: CallToAction;
  onRemove: (name: string) => void;
}

/**
 * Mounted only once a card has been found, so an entry without one runs none of these hooks.
 */
function CTACard({ cta, card, onRemove }: ItemProps & { card: Card }) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  const { goSearchRequest } = useSearchLesson(navigation);
  const remove = () => onRemove(cta.name);
  const checkIdentity = useIdentityCheck({
    onRemoveCTA: remove,
    onNextAction: () => OpenAuthSelfCompleteDialog(navigation, isTutor),
  });

  const onPress = () => {
    // Such a card goes as soon as it is pressed, whatever the landing then does. For the others,
    // `goLandingPage` and the identity check are both given `remove` to call.
    if (card.isDoneOnPress) remove();
    goLandingPage(cta, { navigation, user, goSearchRequest, checkIdentity, onRemove: remove });
  };
  return <BannerButton {...card} onPress={onPress} />;
}

export function TutorCTAItem(props: ItemProps) {
  // A name without a card shows nothing instead of failing.
  const card = tutorCardOf(props.cta);
  return card ? <CTACard {...props} card={card} /> : null;
}

export function TuteeParentCTAItem(props: ItemProps) {
  const card = tuteeParentCardOf(props.cta);
  return card ? <CTACard {...props} card={card} /> : null;
}

/**
 * Builds a list component from an order of names and an item. It must be called outside of
 * rendering, as it is below: a new component on each render would make React mount the whole list
 * again.
 */
const listOf = (names: readonly string[], Item: typeof TutorCTAItem) =>
  function CTAList({ ctas, onRemove }: ListProps) {
    const shown = inOrder(ctas, names);
    // Without this, an empty list would still take up its bottom margin.
    if (!shown.length) return null;
    return (
      <View style={styles.list}>
        {shown.map((cta) => (
          <Item key={cta.name} cta={cta} onRemove={onRemove} />
        ))}
      </View>
    );
  };

export const TutorCTA = listOf(CTATutorNames, TutorCTAItem);
export const TuteeParentCTA = listOf(CTATuteeParentNames, TuteeParentCTAItem);

const styles = StyleSheet.create({ list: Style({ px: 16, g: 8, mb: 20 }) });
