/*
 * Loads every section of the gallery once, when the page opens, and lists their items under the
 * sections' titles. Loading goes on for all at the same time, and the page stays empty until the
 * last has either loaded or failed. Each item's `render` is mounted as a component, so it may use
 * hooks and keeps its own state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { ScrollView, Text } from '@/ui/components/native';

import { sections } from './sections';
import type { GallerySection } from './types';

/** Every built component in its states: how people who work here see what they already have. */
export default function GalleryPage() {
  const [shown, setShown] = useState<GallerySection[]>([]);
  useEffect(() => {
    // A group in the middle of a change hides no other.
    Promise.allSettled(sections.map((load) => load())).then((results) => {
      // `allSettled` never rejects, so a failure would go unnoticed if it were not picked out
      // here.
      const failed = results.filter((result) => result.status === 'rejected');
      for (const { reason } of failed) console.error(reason);
      const loaded = results.filter((result) => result.status === 'fulfilled');
      // The results keep the order of `sections`, whichever loads first.
      setShown(loaded.map(({ value }) => value.default));
    });
  }, []);
  return (
    <ScrollView style={styles.page}>
      {shown.map(({ title, items }) => (
        <View key={title} style={styles.section} testID={`gallery-${title}`}>
          <Text style={styles.title}>{title}</Text>
          {items.map(({ name, render: Item }) => (
            <View key={name} style={styles.item}>
              <Text style={styles.name}>{name}</Text>
              <Item />
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: Style({ layout: ['fit'], bgColor: Color.White }),
  section: Style({ p: 16, g: 20 }),
  title: Style({ t: 'xlh-b' }),
  item: Style({ g: 8 }),
  name: Style({ t: 'c2-m', tColor: Color.Grayscale_50 }),
});
