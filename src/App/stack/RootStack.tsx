import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackOptionsArgs,
} from '@react-navigation/native-stack';
import type { ParamListBase } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

import type { RouteGroup, RouteRow } from '@/platform/navigation';

import { innerStackOf } from './InnerStack';
import { MemberGate } from './MemberGate';
import { groupOptions, ownOptions } from './presets';
import { routes, rowOf } from '../routes';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();

const groups: RouteGroup[] = ['standard', 'single', 'forced', 'modal'];
const rows = Object.entries<RouteRow>(routes);

/**
 * iOS can only present what opens over a presented page, such as a sheet that stays. Unless told
 * otherwise, it does so as a card that leaves a strip of the page beneath.
 */
function standardOptions({
  navigation,
  route,
}: NativeStackOptionsArgs<ParamListBase>): NativeStackNavigationOptions {
  const open = navigation.getState().routes;
  const beneath = open.slice(
    0,
    open.findIndex(({ key }) => key === route.key),
  );
  const isOverPresented = beneath.some(({ name }) => rowOf(name).group !== 'standard');
  return { ...groupOptions.standard, ...(isOverPresented && { presentation: 'containedModal' }) };
}

const memberLayout = ({ children }: PropsWithChildren) => <MemberGate>{children}</MemberGate>;
/** Who is on the way into or out of the app needs no member's record. */
const isOfMember = ({ group, closedToLinks }: RouteRow) => group !== 'modal' && !closedToLinks;

export function RootStack() {
  return (
    <Stack.Navigator initialRouteName="MainPage">
      {groups.map((group) => (
        <Stack.Group
          key={group}
          screenOptions={group === 'standard' ? standardOptions : groupOptions[group]}
        >
          {rows
            .filter(([, row]) => row.group === group)
            .map(([name, row]) => (
              <Stack.Screen
                key={name}
                name={name}
                getComponent={() => (row.inner ? innerStackOf : screenOf)(name, row)}
                getId={row.getId}
                options={ownOptions(row)}
                layout={isOfMember(row) ? memberLayout : undefined}
              />
            ))}
        </Stack.Group>
      ))}
    </Stack.Navigator>
  );
}
