/*
 * Checks on the native platforms which line breaking strategy `Text` asks for, with plain,
 * unbroken and nested text, and that a huge text still renders in time.
 */
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { Parser } from '@/utils/Parser';

import { Text } from './native';

const sentence = '명함에 Premium Class 문구가 들어가요.';

// Only iPhones ask how to break lines.
const unbroken = Platform.OS === 'ios' ? 'none' : 'hangul-word';

test.each([
  ['keeps its words whole', sentence, 'hangul-word'],
  ['may fill its lines', Parser.unbroken(sentence), unbroken],
  ['may fill its lines in parts', <Text key="part">{Parser.unbroken(sentence)}</Text>, unbroken],
])('a text %s', async (_, text, strategy) => {
  const { container } = await render(<Text>{text}</Text>);
  const [shown] = container.queryAll(({ type }) => type === 'Text');
  expect(shown!.props.lineBreakStrategyIOS).toBe(strategy);
});

// The ordinary space stands behind 300,000 non-breaking ones, so a search for it runs through
// nearly the whole text.
test('a very long text that may nearly fill its lines holds up nobody', async () => {
  const begin = Date.now();
  await render(<Text>{`${'\u00a0'.repeat(300_000)} 끝`}</Text>);
  expect(Date.now() - begin).toBeLessThan(20_000);
});
