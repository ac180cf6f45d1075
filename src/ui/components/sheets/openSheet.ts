import { type AppNavigation, navigationRef, type RouteName } from '@/platform/navigation';

type Params<Name extends RouteName> = NonNullable<ReactNavigation.RootParamList[Name]>;

/**
 * Opens a sheet over the page, also where one of its kind lies open further down. A button that is
 * pressed twice opens one sheet.
 */
export function openSheet<Name extends RouteName>(
  navigation: AppNavigation,
  name: Name,
  params: Params<Name>,
): void {
  const top = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  const open: (name: Name, params: Params<Name>) => void =
    top === name ? navigation.navigate : navigation.push;
  open(name, params);
}
