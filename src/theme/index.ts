export { Color } from './color';
export { Radius, Space } from './space';
export { Font } from './font';
export { Layout } from './layout';
export { Style, type StyleShorthand } from './style';
export { Size, ThemeDefaults, ThemeDefaults as default } from './defaults';
