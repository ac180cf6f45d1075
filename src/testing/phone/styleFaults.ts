import { StyleSheet } from 'react-native';

type Props = Record<string, unknown>;
type Attribute = true | { process?: (value: unknown) => unknown };
const { default: known } = jest.requireActual<{ default: Record<string, Attribute | undefined> }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);

const lengthOfBrowser = /^-?[\d.]+(px|r?em|v[hw])$|^(calc|var|min|max|clamp)\(/;
const plainNumber =
  /^(opacity|zIndex|elevation|flex(Grow|Shrink)?|fontSize|lineHeight|letterSpacing|border\w*Width)$/;
/** Phones pass over it, and break their lines between words without it. */
const ofBrowserAlone = ['wordBreak'];
const words: Record<string, string[]> = {
  display: ['flex', 'none', 'contents'],
  position: ['static', 'relative', 'absolute'],
  overflow: ['visible', 'hidden', 'scroll'],
};

function faultOf(name: string, value: unknown): string | undefined {
  if (ofBrowserAlone.includes(name)) return undefined;
  const attribute = known[name];
  if (!attribute) return 'is unknown';
  if (typeof value === 'number' && !Number.isFinite(value)) return 'is no number';
  // A browser keeps it within its parent, a phone puts it behind.
  if (name === 'zIndex' && Number(value) < 0) return 'is below 0';
  if (typeof value === 'string') {
    const fits = words[name]?.includes(value) ?? !plainNumber.test(name);
    if (!fits || lengthOfBrowser.test(value)) return `does not take "${value}"`;
  }
  if (attribute === true || !attribute.process) return undefined;
  try {
    const read = attribute.process(value);
    return /color$/i.test(name) && typeof read !== 'number' ? `does not take ${value}` : undefined;
  } catch (error) {
    return String(error);
  }
}

/** What a phone does not take of a style, though a browser may. */
export function styleFaults(style: unknown): string[] {
  const values = Object.entries(StyleSheet.flatten(style as object) ?? {});
  return values.flatMap(([name, value]) => {
    const fault = value == null ? undefined : faultOf(name, value);
    return fault ? [`${name} ${fault}`] : [];
  });
}

/**
 * What is missing in the objects that a package's view gets: they cross over without it, and the
 * native side may end the app over that.
 */
export function missingValues(props: Props): string[] {
  const missingIn = (value: unknown, path: string): string[] => {
    if (value === undefined) return [`${path} is missing`];
    const isPlain = !!value && Object.getPrototypeOf(value) === Object.prototype;
    if (!isPlain && !Array.isArray(value)) return [];
    return Object.entries(value as object).flatMap(([key, one]) =>
      missingIn(one, `${path}.${key}`),
    );
  };
  return Object.entries(props).flatMap(([name, value]) =>
    value === undefined || /^(style|children|jest.*)$/.test(name) ? [] : missingIn(value, name),
  );
}

/** While somebody writes, such a scroll view takes the first press for closing the keyboard (ScrollView.js). */
export const takesFirstPress = (type: string, { keyboardShouldPersistTaps }: Props) =>
  type === 'RCTScrollView' && !/always|handled|true/.test(String(keyboardShouldPersistTaps));
