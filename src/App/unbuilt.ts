import type { RouteGroup, RouteRow } from '@/platform/navigation';

/** Screens that are still to come: each opens a page that says so. */
const names = {
  standard: ['SettingPage', 'NotificationSettingsPage'],
} as const;

type UnbuiltName = (typeof names)[keyof typeof names][number];
type AnyParams = Record<string, unknown> | undefined;

export const unbuiltRoutes = Object.fromEntries(
  Object.entries(names).flatMap(([group, list]) =>
    list.map((name): [string, RouteRow] => [name, { group: group as RouteGroup }]),
  ),
) as Record<UnbuiltName, RouteRow<AnyParams>>;
