/*
 * Turns a route row into the component that the stacks draw, keeping one for each name so that a
 * later draw does not mount the screen anew.
 */
import type { ComponentType } from 'react';

import type { RouteRow } from '@/platform/navigation';
import { ComingPage, ComingSheet, ComingWholePage } from '@/ui/components/loaders/Coming';
import { onDemand } from '@/ui/components/loaders/onDemand';

const components = new Map<string, ComponentType>();

function waitingFor({ group, header }: RouteRow) {
  if (group === 'modal') return ComingSheet;
  return header === 'none' ? ComingWholePage : ComingPage;
}

interface ScreenFile {
  default: ComponentType;
}

/** The screen of a row, whose file is imported when it first opens. */
export function screenOf(name: string, row: RouteRow): ComponentType {
  const known = components.get(name);
  if (known) return known;
  const load = row.load as () => Promise<ScreenFile> | ScreenFile;
  const file = load();
  // A file that is there at once needs no waiting page, and its own component stays the same
  // without the map.
  if (!(file instanceof Promise)) return file.default;
  // The import already begun is passed along.
  const Component = onDemand(async () => load(), { first: file, Waiting: waitingFor(row) });
  Component.displayName = name;
  components.set(name, Component);
  return Component;
}
