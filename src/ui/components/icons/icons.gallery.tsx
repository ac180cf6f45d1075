/*
 * Shows the icons on two sheets, both built from what the modules export, so a new glyph or tab
 * icon appears without a change here.
 */
import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { glyphs } from './glyphs';
import * as tabs from './tabs';
import { type GlyphName, VectorIcon } from './VectorIcon';

const wrap = Style({ wrap: true, g: 12 });
const cell = Style({ w: 72, item: 'center', g: 4 });
const name = Style({ t: 'appbar-r', tx: 'center' });

export default {
  title: '아이콘',
  items: [
    {
      name: 'VectorIcon',
      // `Object.keys` is typed as plain strings, hence the cast; a bare key is a valid glyph name.
      render: () => (
        <Row style={wrap}>
          {(Object.keys(glyphs) as GlyphName[]).map((glyph) => (
            <View key={glyph} style={cell}>
              <VectorIcon name={glyph} />
              <Text style={name}>{glyph}</Text>
            </View>
          ))}
        </Row>
      ),
    },
    {
      name: 'tabs',
      // Each export of `tabs` is drawn as a component without props, so it has to manage without
      // them.
      render: () => (
        <Row style={wrap}>
          {Object.entries(tabs).map(([key, Icon]) => (
            <Icon key={key} />
          ))}
        </Row>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
