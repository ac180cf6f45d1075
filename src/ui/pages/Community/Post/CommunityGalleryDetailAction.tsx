/*
 * Draws the bar of actions under a post: like, scrap and, on some boards, share. The actions are
 * first gathered as a list of plain records, and one loop then draws them all with dividers
 * between. The component keeps no state: the marks come in through my, and each press goes back to
 * the caller.
 */
import { Fragment } from 'react';

import type { CommunityMarks, CommunityType } from '@/records/community';
import { Color, Layout, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { boardOf } from '../shared/boards';

interface Props {
  my?: CommunityMarks;
  communityType?: CommunityType;
  /**
   * Greys out the scrap button and takes away its press, while the icon still tells whether the
   * post is kept.
   */
  scrapDisable: boolean;
  onPressLike: () => void;
  onPressScrap: () => void;
  onPressShare: () => void;
}

interface Action {
  name: string;
  icon: GlyphName;
  /**
   * Left undefined for an action that is not a toggle, such as sharing, so that aria-pressed is
   * not set on it.
   */
  isOn?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Disabled is tested before isOn, so a kept post whose scrap button is disabled shows grey and not
 * the active colour.
 */
const colorOf = ({ isOn, disabled }: Action) => {
  if (disabled) return Color.Grayscale_3;
  return isOn ? Color.ZuzodiRizuz_D2 : Color.Grayscale_6;
};

/** What the viewer can do with the post. */
export function CommunityGalleryDetailAction({
  my = {},
  communityType,
  scrapDisable,
  onPressLike,
  onPressScrap,
  onPressShare,
}: Props) {
  // Absent marks count as off. The default of my covers an undefined object, and these defaults
  // cover single fields.
  const { isLike = false, isScrap = false } = my;
  const actions: Action[] = [
    {
      name: '좋아요',
      icon: isLike ? 'heart' : 'heart-outline',
      isOn: isLike,
      onPress: onPressLike,
    },
    {
      name: '스크랩',
      icon: isScrap ? 'bookmark' : 'bookmark-outline',
      isOn: isScrap,
      disabled: scrapDisable,
      onPress: onPressScrap,
    },
  ];
  // Boards with isAmongTutors offer no sharing. Added last, the action stands at the end of the
  // bar, and the divider before it comes from its index.
  if (!boardOf(communityType).isAmongTutors) {
    actions.push({ name: '공유하기', icon: 'share-outline', onPress: onPressShare });
  }
  // aria-disabled only describes the state, so the handler is withheld as well.
  return (
    <Row style={styles.bar}>
      {actions.map((action, index) => (
        <Fragment key={action.name}>
          {index > 0 && <Divider height={16} />}
          <ThrottledPressable
            role="button"
            aria-pressed={action.isOn}
            aria-disabled={action.disabled}
            style={styles.button}
            onPress={action.disabled ? undefined : action.onPress}
          >
            <VectorIcon name={action.icon} size={20} color={colorOf(action)} />
            <Text style={[styles.name, { color: colorOf(action) }]}>{action.name}</Text>
          </ThrottledPressable>
        </Fragment>
      ))}
    </Row>
  );
}

const styles = {
  bar: Style({ bt: 1, bColor: Color.Grayscale_2 }),
  button: [Layout.fit, Style({ layout: ['row'], flex: 'center', g: 6, py: 14 })],
  name: Style({ t: 'b2-m' }),
};
