import type { ReactNode } from 'react';

/** What a screen may say to its header through the options of its route. */
export interface HeaderOptions {
  title?: string;
  headerTitle?: string | ((props: { children: string; tintColor?: string }) => ReactNode);
  /** "absolute": the title view fills the whole row instead of the width between the sides. */
  containerPosition?: 'absolute';
  headerTintColor?: string;
  headerRight?: (props: { tintColor?: string; canGoBack?: boolean }) => ReactNode;
  /** False: no way back in the header, and none of the page's own for the back key. */
  headerBackVisible?: boolean;
  /** Nothing may lie beneath, as where a link has opened the page: then the way back leads home. */
  hasWayHome?: boolean;
  /** Runs on every way back; the route closes only when it returns true. */
  onGoBack?: () => unknown;
  /** A close cross on the right instead of the arrow on the left. */
  isSingleHeader?: boolean;
  /** A close cross beside the arrow. */
  hasCross?: boolean;
}

export interface HeaderProps {
  options: HeaderOptions;
  /** Present when there is a route to return to. */
  back?: object;
  /** Draws nothing, but still decides what the back key does. */
  hidden?: boolean;
}
