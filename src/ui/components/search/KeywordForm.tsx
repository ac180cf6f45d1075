/*
 * Shows a keyword field with one icon button that either searches or clears. The caller keeps the
 * text, while the local state from `keywordState` knows whether it was searched, which decides the
 * icon and what a press does. Typing, the search key and the icon each tell the caller and move
 * that state on.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Color, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { CTextInput } from '../text/CTextInput';
import {
  afterPress,
  afterSubmit,
  afterTyping,
  clearsNext,
  openedWith,
  showsCross,
} from './keywordState';

interface Props {
  /** The caller keeps it. */
  keyword?: string;
  onChangeText: (text: string) => void;
  /** Asks for a search with the keyword. */
  onSearchPress: () => void;
  /** Asks to empty the keyword. Without it the form only searches. */
  onClearPress?: () => void;
  placeholder?: string;
  /** Whether the field takes the focus when it shows. */
  isFocused?: boolean;
  /**
   * `FilterBar` stores the answer and passes it back as `isFocused`, so a field that is opened
   * again knows whether it had the focus.
   */
  onFocusChange?: (isFocused: boolean) => void;
}

const styles = StyleSheet.create({
  form: Style({ h: 40, mx: 12, mb: 12, r: 8, bgColor: Color.Grayscale_1 }),
  input: Style({ layout: ['fit'], mx: 16 }),
  button: Style({ layout: ['center'], w: 40, h: 40 }),
});

/** The keyword field that opens under a filter bar. */
export function KeywordForm({
  keyword,
  onChangeText,
  onSearchPress,
  onClearPress,
  placeholder = '닉네임 또는 키워드 입력',
  isFocused = true,
  onFocusChange,
}: Props) {
  // Takes the keyword at mounting only. With "수학" the form opens with a cross although nothing was
  // searched from here yet, so the first press searches and the next one clears.
  const [state, setState] = useState(() => openedWith(keyword));
  // The caller has emptied it.
  if (!keyword && state.typed) setState(openedWith());
  const hasCross = showsCross(state);

  const press = () => {
    // Both calls get the state from before the press, so what is done and what is remembered
    // agree. Without `onClearPress` this is false at each press, and the form searches again.
    const clears = clearsNext(state, !!onClearPress);
    setState(afterPress(state, !!onClearPress));
    if (clears) onClearPress?.();
    else onSearchPress();
  };

  return (
    <Row style={styles.form}>
      <CTextInput
        value={keyword ?? ''}
        placeholder={placeholder}
        placeholderTextColor={Color.Grayscale_4}
        returnKeyType="search"
        autoFocus={isFocused}
        style={styles.input}
        onChangeText={(text) => {
          onChangeText(text);
          setState(afterTyping(state, text));
        }}
        onSubmitEditing={() => {
          // The search key searches whatever the icon shows. It also records the typed text as
          // `searched`, which a press on the icon does not do.
          setState(afterSubmit(state));
          onSearchPress();
        }}
        onFocus={() => onFocusChange?.(true)}
        onBlur={() => onFocusChange?.(false)}
      />
      <ThrottledPressable
        aria-label={hasCross ? '검색어 지우기' : '검색'}
        style={styles.button}
        onPress={press}
      >
        <VectorIcon
          name={hasCross ? 'close-outline' : 'search-outline'}
          size={20}
          color={Color.Grayscale_9}
        />
      </ThrottledPressable>
    </Row>
  );
}
