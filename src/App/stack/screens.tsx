import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RouteRow } from '@/platform/navigation';
import { Color } from '@/theme';
import { onDemand } from '@/ui/components/loaders/onDemand';

const components = new Map<string, ComponentType>();

const EmptyPage = () => (
  <View
    style={[StyleSheet.absoluteFill, { backgroundColor: Color.White }]}
    accessibilityRole="none"
  />
);

interface ScreenFile {
  default: ComponentType;
}

/** The screen of a row, whose file is imported when it first opens. */
export function screenOf(name: string, row: RouteRow): ComponentType {
  const known = components.get(name);
  if (known) return known;
  const load = row.load as () => Promise<ScreenFile> | ScreenFile;
  const file = load();
  if (!(file instanceof Promise)) return file.default;
  // The page beneath stays visible while a dialog's file arrives.
  const Component = onDemand(async () => load(), {
    first: file,
    Waiting: row.group === 'modal' ? undefined : EmptyPage,
  });
  Component.displayName = name;
  components.set(name, Component);
  return Component;
}
