/*
 * Binds a glyph and a color ahead of time into an active and an inactive icon for each tab, so
 * that a caller passes at most a size.
 */
import { Color } from '@/theme';

import { type GlyphName, VectorIcon } from './VectorIcon';

const tab = (name: GlyphName, color: string) =>
  function TabIcon({ size = 28 }: { size?: number }) {
    return <VectorIcon name={name} size={size} color={color} />;
  };
const on = (name: GlyphName) => tab(name, Color.ZuzodiRizuz);
const off = (name: GlyphName) => tab(name, Color.Grayscale_4);

export const HomeOnIcon = on('home');
export const HomeOffIcon = off('home-outline');
export const ChatOnIcon = on('chatbubble-ellipses');
export const ChatOffIcon = off('chatbubble-ellipses-outline');
export const LessonOnIcon = on('school');
export const LessonOffIcon = off('school-outline');
export const CommunityOnIcon = on('people');
export const CommunityOffIcon = off('people-outline');
/**
 * Both states share one glyph, so only the color tells them apart.
 */
export const MenuOnIcon = on('menu');
export const MenuOffIcon = off('menu');
