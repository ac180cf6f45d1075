/*
 * Draws a check row that asks for a specialist and, while it is ticked, one radio chip per chosen
 * subject. It holds no choice of its own: a press hands the parent a function that turns the held
 * choice into the next one, and the new choice comes back as a prop. An icon beside the check row
 * carries the explaining tooltip.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { CheckRow } from '@/ui/components/checkboxes/CheckRow';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { TooltipAnchor } from '@/ui/components/tooltip/TooltipAnchor';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';

import { type SubjectChoice, toggleSpecialist, toggleSubject } from './subjectFilter';

interface Props {
  choice: SubjectChoice;
  /**
   * Takes a function and not a finished choice, so that a press can build on what the parent holds
   * at that moment instead of what was last drawn.
   */
  onChange: (change: (choice: SubjectChoice) => SubjectChoice) => void;
}

/** Asks for a tutor who specialises in one of the chosen subjects. */
export function SpecialistChoice({ choice, onChange }: Props) {
  const tip = useTooltip(1);
  // The ref callback discards the value of its assignment with void, since React can take what a
  // ref callback returns for a cleanup function.
  return (
    <View ref={(view) => void (tip.toolTipParentViewRefs.current[0] = view)}>
      <Row style={styles.row}>
        <CheckRow
          name="한 과목씩 전문 선생님 보기"
          isChecked={choice.wantsSpecialist}
          onPress={() => onChange(toggleSpecialist)}
        />
        <TooltipAnchor
          tip={tip}
          aria-label="전문 선생님 보기 설명"
          bubble={tip.renderTooltip(
            0,
            '선택된 과목 중 하나의 과목만 선택하여\n전문 선생님을 검색할 수 있어요',
            'top',
            1.7,
            3.4,
            0.72,
          )}
        >
          <VectorIcon name="information-circle-outline" size={18} color={Color.Grayscale_6} />
        </TooltipAnchor>
      </Row>
      {choice.wantsSpecialist && (
        <>
          <Divider width="100%" color={Color.Grayscale_2} style={styles.divider} />
          <Row style={styles.chips}>
            {choice.subjects.map((subject) => {
              // Compared by code, because toggleSubject stores a new { code, name } object that is
              // not identical to the one in the list. Pressing the chosen chip again clears it, so
              // no chip needs to be checked.
              const isChosen = subject.code === choice.specializedSubject?.code;
              return (
                <Row
                  key={subject.code}
                  role="radio"
                  aria-checked={isChosen}
                  style={[styles.chip, isChosen && styles.chosen]}
                  onPress={() => onChange((held) => toggleSubject(held, subject))}
                >
                  <Text style={[styles.name, isChosen && styles.chosenName]}>{subject.name}</Text>
                </Row>
              );
            })}
          </Row>
        </>
      )}
    </View>
  );
}

/**
 * chosen and chosenName stand after the base style in their arrays, so their colours win while
 * padding, radius and font stay.
 */
const styles = {
  row: Style({ mt: 16, g: 6, z: 1 }),
  divider: Style({ my: 16 }),
  chips: Style({ wrap: true, g: 8 }),
  chip: Style({ px: 14, py: 6, r: 20, b: 1, bColor: Color.Grayscale_4, bgColor: Color.White }),
  chosen: Style({ bColor: Color.ZuzodiRizuz }),
  name: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  chosenName: Style({ tColor: Color.ZuzodiRizuz_D1 }),
};
