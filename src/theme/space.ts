/**
 * Steps for gaps and paddings, in density-independent pixels. Radius has its own scale under the
 * same names, and they differ at the top: xl is 16 here but 24 there.
 */
export class Space {
  static readonly none = 0;
  static readonly xxs = 1;
  static readonly xs = 2;
  static readonly sm = 4;
  static readonly md = 8;
  static readonly lg = 12;
  static readonly xl = 16;
  static readonly xxl = 24;
}

export class Radius {
  static readonly none = 0;
  static readonly xs = 2;
  static readonly sm = 4;
  static readonly md = 8;
  static readonly lg = 12;
  static readonly xl = 24;
}
