/*
 * Builds the app's native stack from the route table: a row becomes a screen in the group it
 * names, and its own options override those of the group.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteGroup, RouteRow } from '@/platform/navigation';

import { groupOptions, ownOptions } from './presets';
import { routes } from './routes';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();

/**
 * A row whose group is absent here gets no screen, so a new group has to be added to this list as
 * well.
 */
const groups: RouteGroup[] = ['standard', 'single', 'forced', 'modal'];
const rows = Object.entries<RouteRow>(routes);

export function RootStack() {
  return (
    <Stack.Navigator initialRouteName="MainPage">
      {groups.map((group) => (
        <Stack.Group key={group} screenOptions={groupOptions[group]}>
          {rows
            .filter(([, row]) => row.group === group)
            .map(([name, row]) => (
              <Stack.Screen
                key={name}
                name={name}
                getComponent={() => screenOf(name, row)}
                options={ownOptions(row)}
              />
            ))}
        </Stack.Group>
      ))}
    </Stack.Navigator>
  );
}
