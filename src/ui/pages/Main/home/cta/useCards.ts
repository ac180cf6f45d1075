import { useState } from 'react';

import type { CallToAction } from '@/records/cta';
import { useCTA } from '@/state/hooks/useCTA';

const textOf = ({ name, data }: CallToAction) => JSON.stringify([name, data]);

/**
 * The calls to action as cards. Each visit of the home loads them anew, and the server may go on
 * sending one that the member has followed: that one stays away for as long.
 */
export function useCards() {
  const sent = useCTA(true) ?? [];
  const [followed, setFollowed] = useState<string[]>([]);
  const stillSent = followed.filter((text) => sent.some((card) => textOf(card) === text));
  if (stillSent.length < followed.length) setFollowed(stillSent);

  return {
    cards: sent.filter((card) => !followed.includes(textOf(card))),
    removeCard(name: string) {
      const removed = sent.filter((card) => card.name === name).map(textOf);
      setFollowed((known) => [...known, ...removed]);
    },
  };
}
