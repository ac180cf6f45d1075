/*
 * Combines the theme's colours, spaces and style shorthand into ready-made values for headers, tab
 * bars and form fields. The styles are built once, when the module loads, so the screens that use
 * them share the same objects and must not alter them.
 */
import { Color } from './color';
import { Layout } from './layout';
import { Radius, Space } from './space';
import { Style } from './style';

const formWrapper = Style({ px: Space.xl, b: 1, bColor: Color.Grayscale_3, r: Radius.md });
const formInput = Style({ py: Space.lg, t: 'b1-r' });

export const ThemeDefaults = {
  Color: { ActiveTab: Color.ZuzodiRizuz, InactiveTab: Color.Grayscale_3 },
  Space: { MainPadding: Space.xl },
  Size: { HeaderHeight: 58, TabBarHeight: 70, TabBarItemPadding: Space.sm, EmptyImage: 80 },
  Style: {
    ProfileImage: Layout.profileImage,
    FormWrapper: formWrapper,
    FormInput: formInput,
    Form: [formWrapper, formInput],
    BottomButton: Style({ t: 'h3-m' }),
  },
} as const;

export const { Size } = ThemeDefaults;
