/*
 * Lists the app's bundled pictures, one gallery item for each entry of `pictures` and a last one
 * for the bank logos. Building the items at load time only stores closures; `listPictures` runs
 * when an opened `Group` renders, and yields the path and source of each cell.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { bankPictures } from '@/theme/assets/bankPictures';
import { listPictures } from '@/theme/assets/gallery';
import { pictures } from '@/theme/assets/pictures';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Row } from '../layout/Row';
import { Text } from '../native';

/** Pictures load once their group is opened. */
function Group({ group, path }: { group: object; path: string }) {
  // Goes from false to true and not back: an opened group stays open until it is unmounted.
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <TextButton title="펼쳐 보기" isOutline onPress={() => setOpen(true)} />;
  return (
    <Row style={styles.group}>
      {listPictures(group, path).map(({ path: key, source }) => (
        <View key={key} style={styles.cell}>
          <Image source={source} style={styles.picture} resizeMode="contain" accessible={false} />
          <Text style={styles.key}>{key}</Text>
        </View>
      ))}
    </Row>
  );
}

/**
 * The trailing dot makes the name a prefix for the paths: `bankLogos` is handed on as
 * `bankLogos.`.
 */
const item = (name: string, group: object) => ({
  name,
  render: () => <Group group={group} path={`${name}.`} />,
});

/**
 * An entry that is itself a function is wrapped under its own name, so that `listPictures` gets an
 * object with it as a member.
 */
const groups = Object.entries(pictures).map(([name, group]) =>
  item(name, typeof group === 'function' ? { [name]: group } : group),
);

export default {
  title: 'Pictures',
  items: [...groups, item('bankLogos', bankPictures)],
} satisfies GallerySection;

const styles = StyleSheet.create({
  group: Style({ g: 12, wrap: true }),
  cell: Style({ g: 4 }),
  picture: { width: 100, height: 100, backgroundColor: Color.Grayscale_1 },
  key: { width: 100, fontSize: 9, color: Color.Grayscale_6 },
});
