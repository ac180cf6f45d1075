/*
 * Opens the sheet in which the topics of a post are chosen, and decides when a new post asks for
 * them by itself. `useTopicSheets` takes the result of `useTopics`, picks the sheet by the board's
 * rule and returns the function that opens it. Both sheets hand their choice to `onChosen` as a
 * list, so the caller need not know which one was shown. `useFirstQuestion` calls the `ask` it is
 * given at most once.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityType } from '@/records/community';
import type { SelectorItem } from '@/records/selection';
import { useOpenLoaded } from '@/ui/components/loaders/useOpenLoaded';
import { useGalleryCategoryBottomSheet } from '@/ui/components/sheets/multipleSheets';
import { ShowRadioButtonBottomSheet } from '@/ui/components/sheets/openers';

import { boardOf } from '../shared/boards';
import type { useTopics } from '../shared/useTopics';

/**
 * Spread into the sheet for several topics; the number in the text has to follow `maxSize`.
 */
export const TOPIC_LIMIT = {
  maxSize: 3,
  description: '최대 3개까지 선택할 수 있어요.',
};

interface Options extends ReturnType<typeof useTopics> {
  board?: CommunityType;
  categories?: SelectorItem<number>[];
  onChosen: (categories: SelectorItem<number>[]) => void;
  /** The sheet has closed, whatever was chosen. */
  onClosed: () => void;
}

/** Asks what a post is about: one topic of a question, up to three among tutors. */
export function useTopicSheets({
  board,
  topics = [],
  missing,
  categories,
  onChosen,
  onClosed,
}: Options) {
  const navigation = useAppNavigation();
  const askForSome = useGalleryCategoryBottomSheet({
    ...TOPIC_LIMIT,
    title: '주제를 선택해주세요.',
    categories: topics,
    dividerVisable: true,
    onItemSelected: onChosen,
    afterCloseAction: onClosed,
  });
  const askForOne = () =>
    ShowRadioButtonBottomSheet(navigation, {
      title: '주제를 선택해주세요',
      items: topics.map(({ id, name = '' }) => ({ code: id, name })),
      selectedItemCode: categories?.[0]?.code ?? 0,
      onItemSelected({ code, name }) {
        // The single topic is wrapped in a list, the shape that the other sheet gives, and is
        // handed over before `onClosed` runs.
        onChosen([{ code, name }]);
        onClosed();
      },
    });
  // Only a board whose `topics` is "some" gets the sheet for several; the others get the one with
  // a single choice.
  return useOpenLoaded(
    !missing,
    missing,
    boardOf(board).topics === 'some' ? askForSome : askForOne,
  );
}

/** A new post begins with that question, unless somebody writes already when the topics come. */
export function useFirstQuestion(isReady: boolean, mayAsk: boolean, ask: () => void) {
  const navigation = useAppNavigation();
  // A ref, as remembering this must not draw the page again.
  const wasReady = useRef(false);
  // Being an effect event, this reads the latest `mayAsk` and `ask`, while the effect below
  // depends on `isReady` alone and does not run again with each new function.
  const askOnce = useEffectEvent(() => {
    if (wasReady.current) return;
    // Set before `mayAsk` is looked at, so the one chance is used up either way. If somebody is
    // writing when the topics come, the question does not pop up later when the form is empty
    // again.
    wasReady.current = true;
    if (mayAsk && navigation.isFocused()) ask();
  });
  useEffect(() => {
    if (isReady) askOnce();
  }, [isReady]);
}
