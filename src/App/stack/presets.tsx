/*
 * Translates the group and header named in a route row into options of the native stack. The
 * group's options are set for a whole group of screens and those of ownOptions for one screen,
 * which win where both set the same key.
 */
import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

import type { RouteGroup, RouteHeader, RouteOptions } from '@/platform/navigation';
import { Header } from '@/ui/components/header/Header';
import { SinglePageHeader } from '@/ui/components/header/SinglePageHeader';
import type { HeaderOptions } from '@/ui/components/header/types';

const plainHeader = (props: NativeStackHeaderProps) => <Header {...props} />;
const singleHeader = (props: NativeStackHeaderProps) => <SinglePageHeader {...props} />;

const defaultModalScreenOptions: NativeStackNavigationOptions = {
  presentation: 'containedTransparentModal',
  animation: 'fade',
  headerShown: false,
};

const defaultSingleScreenOptions: NativeStackNavigationOptions = {
  presentation: 'containedModal',
  header: singleHeader,
};

const defaultForceScreenOptions: NativeStackNavigationOptions = {
  presentation: 'containedModal',
  header: plainHeader,
  headerBackVisible: false,
};

export const groupOptions: Record<RouteGroup, NativeStackNavigationOptions> = {
  standard: { header: plainHeader },
  single: defaultSingleScreenOptions,
  forced: defaultForceScreenOptions,
  modal: defaultModalScreenOptions,
};

/**
 * Keys that a header leaves out stay as the group set them: a forced page with a single header
 * gets the other header but still has headerBackVisible false.
 */
const headers: Record<RouteHeader, NativeStackNavigationOptions & HeaderOptions> = {
  none: { headerShown: false },
  single: { header: singleHeader },
  both: { header: plainHeader, hasCross: true },
  noBack: { header: plainHeader, headerBackVisible: false },
  hidden: { headerShown: true, header: (props) => <SinglePageHeader {...props} hidden /> },
};

/**
 * The header is spread last, and hidden turns headerShown on again even in the modal group. A row
 * without a header adds nothing to its group's.
 */
export const ownOptions = ({
  title,
  header,
  closedToLinks,
}: RouteOptions): NativeStackNavigationOptions & HeaderOptions => ({
  // Without a title of its own a page must not show its route name.
  title: title ?? '',
  hasWayHome: !closedToLinks,
  ...(header && headers[header]),
});
