/*
 * Lays out the store's entries as tiles with the cash box below them. `entriesOf` builds the
 * entries from the loaded categories and from whether the member is a tutor, and a pressed tile
 * reports its entry to the holder. When loading the categories has failed, a button to try again
 * appears above the cash box, next to whatever tiles `entriesOf` still gives.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { LibraryEntry } from '../params';
import { CashBox } from './CashBox';
import { entriesOf, getCategoryImage, keyOf } from './entries';
import { useCategories } from './useCategories';

interface Props {
  onSelectCategory: (entry: LibraryEntry) => void;
  /** Follows each press that leads away. */
  close?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The fields are named as `Label` takes them, since the chosen object is spread into it.
 */
const hot = { title: 'HOT', color: Color.ZidudiVov_L3, fontColor: Color.ZidudiVov };
const fresh = { title: 'NEW', color: Color.VelmosYellow_L1, fontColor: Color.VelmosOrange };

/**
 * An entry without a name keeps its tile but shows nothing in it, so the tiles after it hold their
 * places.
 */
function Tile({ entry, onPress }: { entry: LibraryEntry; onPress: () => void }) {
  const { name, isHot, isNew } = entry;
  // Looked up by name; a name without a picture leaves the disc empty.
  const picture = getCategoryImage(name);
  // There is room for one tag and hot is asked first, so an entry that is both hot and new shows
  // HOT.
  const tag = isHot ? hot : isNew ? fresh : undefined;
  return (
    <ThrottledPressable style={styles.tile} onPress={onPress}>
      {!!name && (
        <>
          <View style={styles.disc}>
            {picture !== undefined && <SizedImage source={picture} size={40} />}
            {tag && <Label {...tag} style={styles.tag} fontStyle={styles.tagText} />}
          </View>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </>
      )}
    </ThrottledPressable>
  );
}

/** The ways into the store, and what the member has to spend there. */
export function CategorySelectorView({ onSelectCategory, close, style }: Props) {
  const { categories, hasFailed, reload } = useCategories();
  const { isTutor } = useLoginUser();
  return (
    <Column style={[styles.box, style]}>
      <Row style={styles.tiles}>
        {entriesOf(categories, isTutor).map((entry) => (
          <Tile
            key={keyOf(entry)}
            entry={entry}
            onPress={() => {
              // The choice is reported before `close`, the same order as in `CashBox`, so the
              // holder acts on the entry before it goes away.
              onSelectCategory(entry);
              close?.();
            }}
          />
        ))}
      </Row>
      {hasFailed && (
        <TextButton title="자료 분류 다시 불러오기" icon="refresh" {...outline} onPress={reload} />
      )}
      <CashBox onLeave={close} />
    </Column>
  );
}

/**
 * At 20% of the width five tiles fill a row, and a sixth wraps to the next. The disc is round
 * because its radius of 26 is half of 52, and the picture of 40 leaves 6 on each side. The
 * negative offsets let the tag stick out over the disc's edge.
 */
const styles = {
  box: Style({ px: 16, pt: 8, pb: 16, g: 16, bgColor: Color.White }),
  tiles: Style({ wrap: true, item: 'start', gy: 16 }),
  tile: Style({ w: '20%', item: 'center', g: 6 }),
  disc: Style({ layout: ['center'], w: 52, h: 52, r: 26, bgColor: Color.Grayscale_1 }),
  tag: Style({ position: { t: -4, l: -6 } }),
  tagText: Style({ t: 'appbar-m' }),
  name: Style({ t: 'c1-r', tx: 'center', tColor: Color.Grayscale_8 }),
};
