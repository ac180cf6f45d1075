/*
 * Limits icons to properties that the native components and the browser's own SVG elements both
 * take, so one icon serves both.
 */
import type { ComponentType, PropsWithChildren } from 'react';

interface Paint {
  fill?: string;
  fillRule?: 'evenodd' | 'nonzero';
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'bevel' | 'miter' | 'round';
}

interface Drawing extends PropsWithChildren {
  width?: number;
  height?: number;
  /**
   * Required, because the shapes' coordinates are scaled from this box to `width` and `height`.
   */
  viewBox: string;
  'aria-hidden'?: boolean;
}

/** What the app's icons are drawn with. */
export interface Shapes {
  Svg: ComponentType<Drawing>;
  Path: ComponentType<Paint & { d: string }>;
  Circle: ComponentType<Paint & { cx: number; cy: number; r: number }>;
}
