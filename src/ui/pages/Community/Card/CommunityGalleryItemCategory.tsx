/*
 * Draws the labels of a post in a fixed order: notice, best, then its topics, of which the first
 * four are named.
 */
import { Color, Style } from '@/theme';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';

interface Props {
  categoryNames?: readonly { name?: string }[];
  isBest?: boolean;
  isNotice?: boolean;
}

const SHOWN = 4;

/** What a post is about, and how it stands out. */
export function CommunityGalleryItemCategory({ categoryNames = [], isBest, isNotice }: Props) {
  // Six topics give 2, shown as +2 after the four names. Four or fewer give zero or less, and no
  // such label.
  const more = categoryNames.length - SHOWN;
  // Keeps an empty row out of the card's layout.
  if (!isBest && !isNotice && !categoryNames.length) return null;
  return (
    <Row style={styles.labels}>
      {isNotice && (
        <Label title="공지" color={Color.VelmosBlue_L4} fontColor={Color.VelmosBlue_D1} />
      )}
      {isBest && <Label title="베스트" color={Color.ZidudiVov_L3} fontColor={Color.ZidudiVov_D1} />}
      {categoryNames.slice(0, SHOWN).map(({ name }, index) => (
        <Label key={index} title={name} />
      ))}
      {more > 0 && <Label title={`+${more}`} />}
    </Row>
  );
}

const styles = { labels: Style({ g: 4, wrap: true }) };
