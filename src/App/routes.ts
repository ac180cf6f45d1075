import type { RouteParams } from '@/platform/navigation';

import { unbuiltRoutes } from './unbuilt';

/** Every screen of the app: the sum of the rows that the features list. */
export const routes = {
  ...unbuiltRoutes,
};

export type RootParams = RouteParams<typeof routes>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams {}
  }
}
