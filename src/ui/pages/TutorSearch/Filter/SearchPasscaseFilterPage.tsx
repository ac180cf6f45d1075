/*
 * Offers two independent radio groups, one for the category and one for the type of admission,
 * filled from the system codes. Choices stay in local state until completion, when both go back
 * together.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { FilterPage } from '@/ui/components/search/FilterPage';

interface Choice {
  /**
   * Identifies a choice in comparisons and as React key, so it must be unique within its group.
   */
  id: number;
  name?: string;
}

export default function SearchPasscaseFilterPage() {
  const { initialValue, onComplete } = useCheckedParams<'SearchPasscaseFilterPage'>();
  const { passcaseCategories, passcaseTypes } = useSystemCode();
  const { answerAndClose } = useAnswer();
  // The params only seed the state, so leaving the page without completing changes nothing for the
  // caller.
  const [passcaseCategory, setCategory] = useState(initialValue?.passcaseCategory);
  const [passcaseType, setType] = useState(initialValue?.passcaseType);
  // Either value may be undefined in the answer. Both keys are still present, so a caller that
  // spreads the answer over its filter also clears an earlier choice; that is how a reset takes
  // effect.
  return (
    <FilterPage
      title="전형"
      onReset={() => {
        setCategory(undefined);
        setType(undefined);
      }}
      onComplete={() => answerAndClose(() => onComplete?.({ passcaseCategory, passcaseType }))}
    >
      <Group
        title="모집구분"
        choices={passcaseCategories}
        chosen={passcaseCategory}
        onChoose={setCategory}
      />
      <Group title="전형" choices={passcaseTypes} chosen={passcaseType} onChoose={setType} />
    </FilterPage>
  );
}

interface GroupProps {
  title: string;
  choices: readonly Choice[];
  chosen?: Choice;
  /**
   * Runs on a press of the chosen entry too, which selects it again; a group becomes empty only
   * through the page's reset.
   */
  onChoose: (choice: Choice) => void;
}

/**
 * Declared after the page that uses it, which works because the page reads it only when rendering,
 * once the module has been evaluated.
 */
const Group = ({ title, choices, chosen, onChoose }: GroupProps) => (
  <View style={styles.group} role="radiogroup" aria-label={title}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.chips}>
      {choices.map((choice) => {
        // Compares ids because the initial value need not be the same object as the entry in the
        // code list. With nothing chosen, undefined matches no id and all entries stay off.
        const isChosen = choice.id === chosen?.id;
        return (
          <Row
            key={choice.id}
            role="radio"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => onChoose(choice)}
          >
            <VectorIcon
              name={isChosen ? 'radio-on' : 'radio-off'}
              size={20}
              color={isChosen ? Color.ZuzodiRizuz : Color.Grayscale_4}
            />
            <Text style={styles.name}>{choice.name}</Text>
          </Row>
        );
      })}
    </View>
  </View>
);

const styles = {
  group: Style({ px: 16, pt: 20 }),
  title: Style({ t: 'h3-m', mb: 12 }),
  chips: Style({ layout: ['row'], wrap: true, gy: 8, flex: 'between' }),
  chip: Style({ w: '49%', px: 12, py: 12, g: 8, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  chosen: Style({ bColor: Color.ZuzodiRizuz }),
  name: Style({ t: 'b2-r', layout: ['fit'] }),
};
