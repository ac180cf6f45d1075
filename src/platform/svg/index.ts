import type { Shapes } from './types';

// A browser draws these without help.
const elements = { Svg: 'svg', Path: 'path', Circle: 'circle' };

export const { Svg, Path, Circle } = elements as unknown as Shapes;
