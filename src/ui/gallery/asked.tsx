/*
 * Builds gallery items for pickers, which answer through a callback and have no look of their own
 * to show. The button starts `ask` with the navigation, and the answer comes back into the item's
 * state as JSON.
 */
import { useState } from 'react';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Column } from '@/ui/components/layout/Column';
import { CText } from '@/ui/components/text/CText';

const box = Style({ g: 4 });

/** A gallery item that opens a picker and shows the answer it got. */
export const asked = (
  name: string,
  ask: (navigation: AppNavigation, onAnswer: (answer: unknown) => void) => void,
) => ({
  name,
  // A component in its own right, so each item keeps its own answer.
  render: function Asked() {
    const navigation = useAppNavigation();
    // Empty until something is answered. An answer of `undefined` has no JSON and shows nothing,
    // whereas `null` shows as "null".
    const [answer, setAnswer] = useState('');
    return (
      <Column style={box}>
        <TextButton
          title={name}
          isOutline
          onPress={() => ask(navigation, (value) => setAnswer(JSON.stringify(value)))}
        />
        {!!answer && <CText numberOfLines={6}>{answer}</CText>}
      </Column>
    );
  },
});
