/*
 * Draws the numbers of the pages around the current one, with an arrow on either side. It keeps no
 * page itself: a press reports the wanted number through onPress, and the parent passes it back as
 * page. Which numbers and arrows appear is settled by pagesAround and stepsFrom.
 */
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { pagesAround, stepsFrom } from './pages';

interface Props {
  page: number;
  total: number;
  onPress: (page: number) => void;
}

interface ArrowProps {
  isShown: boolean;
  isBack?: boolean;
  onPress: () => void;
}

/** Out of use it leaves its room, so that the numbers stay where they are. */
const Arrow = ({ isShown, isBack, onPress }: ArrowProps) =>
  isShown ? (
    <ThrottledPressable
      aria-label={isBack ? '이전 페이지' : '다음 페이지'}
      style={styles.arrow}
      onPress={onPress}
    >
      <VectorIcon name={isBack ? 'chevron-back' : 'chevron-forward'} size={20} />
    </ThrottledPressable>
  ) : (
    <View style={styles.arrow} />
  );

/** Turns the pages of a list by their numbers. */
export function PageBar({ page, total, onPress }: Props) {
  // With one page or none there is nothing to turn; MyCoupons passes 0 while nothing is loaded.
  if (total <= 1) return null;
  // The arrows rely on this for their range: page - 1 and page + 1 aren't checked again when
  // pressed.
  const { back, forward } = stepsFrom(page, total);
  return (
    <Row style={styles.bar}>
      <Arrow isBack isShown={back} onPress={() => onPress(page - 1)} />
      {pagesAround(page, total).map((number) => {
        // Sets both the look and aria-current, so that screen readers learn the current page too.
        // It can still be pressed, and then reports the same number again.
        const isCurrent = number === page;
        return (
          <ThrottledPressable
            key={number}
            aria-label={`${number}페이지`}
            aria-current={isCurrent ? 'page' : undefined}
            hitSlop={6}
            style={[styles.number, isCurrent && styles.current]}
            onPress={() => onPress(number)}
          >
            <Text style={[styles.text, isCurrent && styles.currentText]}>{number}</Text>
          </ThrottledPressable>
        );
      })}
      <Arrow isShown={forward} onPress={() => onPress(page + 1)} />
    </Row>
  );
}

/**
 * The size of arrow holds for the button and for the empty View that replaces it, so a change
 * keeps both alike. In number, r is half of w and h, 12 of 24, which makes it round.
 */
const styles = {
  bar: Style({ flex: 'center', g: 12, mt: 16 }),
  arrow: Style({ layout: ['center'], w: 48, h: 32 }),
  number: Style({ layout: ['center'], w: 24, h: 24, r: 12, b: 1, bColor: Color.Grayscale_3 }),
  current: { backgroundColor: Color.ZuzodiRizuz, borderColor: Color.ZuzodiRizuz },
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  currentText: { color: Color.White },
};
