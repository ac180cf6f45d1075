/*
 * Draws a small tag in which a purchase outranks the price: a bought file gets its own words,
 * colour and icon, whatever it costs.
 */
import type { LearningContentFile } from '@/records/learningContent';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { isForMembers, isFree } from './fileKind';

/**
 * Being for members is asked before being free, so a file that is both reads as members only. A
 * file that isn't free and has no price is shown with 1000.
 */
const priceOf = (file: LearningContentFile) => {
  if (isForMembers(file)) return '멤버십전용';
  return isFree(file) ? '무료' : Parser.numberWithCommas(file.price ?? 1000);
};

interface Props {
  file: LearningContentFile;
  /** False: only says whether the file is bought. */
  priceEnabled?: boolean;
}

/** What a file costs, or that it is the member's already. */
export function PriceTag({ file, priceEnabled = true }: Props) {
  // A file without a `userFile` counts as not bought.
  const isBought = !!file.userFile?.isPurchased;
  // With prices turned off, just bought files keep a tag.
  if (!isBought && !priceEnabled) return null;
  const color = isBought ? Color.ZuzodiRizuz_D1 : Color.Grayscale_7;
  const icon = isForMembers(file) ? 'shield-checkmark' : 'won';
  return (
    <Row style={[styles.tag, { borderColor: isBought ? Color.ZuzodiRizuz : Color.Grayscale_3 }]}>
      <VectorIcon name={isBought ? 'checkmark-circle' : icon} size={14} color={color} />
      <Text style={[styles.text, { color }]}>{isBought ? '구매완료' : priceOf(file)}</Text>
    </Row>
  );
}

const styles = {
  tag: Style({ g: 4, px: 8, py: 3, b: 1, r: 4, bgColor: Color.White }),
  text: Style({ t: 'c2-m' }),
};
