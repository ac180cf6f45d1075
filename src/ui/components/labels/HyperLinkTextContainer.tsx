/*
 * Walks through the elements it is given and rebuilds them with links in place of the web
 * addresses in their texts. `withLinks` goes down through arrays and children until it meets a
 * string, and `textWithLinks` cuts that string with `linkPieces`. It sees children passed as
 * props, not texts that a component makes while rendering.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';

import { Color } from '@/theme';
import { Utility } from '@/utils/Utility';

import { Text } from '../native';
import { LongText, PART } from '../text/LongText';
import { linkPieces } from './linkPieces';

interface Props extends Omit<ViewProps, 'style'> {
  /** The style of the container, and of the links in it. */
  style?: StyleProp<TextStyle>;
}

/** The look of an address in a text. */
export const linkStyle: TextStyle = {
  color: Color.ZuzodiRizuz_D1,
  textDecorationLine: 'underline',
};

type Parent = ReactElement<{ children?: ReactNode }>;

function textWithLinks(whole: string, style: StyleProp<TextStyle>): ReactNode {
  const pieces = linkPieces(whole);
  // A text without an address stays one plain string.
  if (!pieces.some((piece) => piece.url)) return whole;
  return pieces.map(({ text, url }, index) =>
    url ? (
      <Text key={index} role="link" style={style} onPress={() => Utility.OpenURL(url)}>
        {text}
      </Text>
    ) : (
      text
    ),
  );
}

function withLinks(node: ReactNode, style: StyleProp<TextStyle>): ReactNode {
  if (typeof node === 'string') {
    // Beyond `PART` characters the text goes to `LongText`, which calls `draw` with a part at a
    // time; links are then looked for within each part.
    if (node.length <= PART) return textWithLinks(node, style);
    return <LongText draw={(part) => textWithLinks(part, style)}>{node}</LongText>;
  }
  if (Array.isArray(node)) return Children.map(node, (child) => withLinks(child, style));
  if (!isValidElement(node)) return node;
  const parent = node as Parent;
  const { children } = parent.props;
  // An element without children is returned untouched; others are cloned, which keeps their
  // remaining props, key and ref.
  return children == null ? node : cloneElement(parent, { children: withLinks(children, style) });
}

/** Turns the web addresses in the texts inside it into links. */
export function HyperLinkTextContainer({ children, style, ...props }: Props) {
  return (
    <View {...props} style={style}>
      {Children.map(children, (child) =>
        typeof child === 'string' ? (
          <Text>{withLinks(child, style ?? linkStyle)}</Text>
        ) : (
          withLinks(child, style ?? linkStyle)
        ),
      )}
    </View>
  );
}
