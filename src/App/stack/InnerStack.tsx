/*
 * Builds a stack navigator that lives inside a single screen of the root stack, for rows that have
 * an inner part. The first step is the page itself and takes over the params of the outer route,
 * while the further steps are looked up by name in the route table.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { type RouteRow, useScreenParams } from '@/platform/navigation';

import { groupOptions, ownOptions } from './presets';
import { rowOf } from '../routes';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();
/**
 * Each name keeps one component: a new one at a later draw would make React discard the open
 * steps.
 */
const stacks = new Map<string, ComponentType>();

/** A page whose further steps open inside it, so that closing it closes them all. */
export function innerStackOf(name: string, { inner, ...page }: RouteRow): ComponentType {
  const known = stacks.get(name);
  if (known) return known;
  // RootStack calls this only for rows that have an inner part.
  const { first, steps } = inner!;
  function InnerStack() {
    const params = useScreenParams();
    return (
      <Stack.Navigator screenOptions={groupOptions.standard}>
        <Stack.Screen
          name={first}
          getComponent={() => screenOf(first, page)}
          initialParams={params}
          options={ownOptions({ ...page, header: 'single' })}
        />
        {steps.map((step) => (
          <Stack.Screen
            key={step}
            name={step}
            getComponent={() => screenOf(step, rowOf(step))}
            options={ownOptions(rowOf(step))}
          />
        ))}
      </Stack.Navigator>
    );
  }
  stacks.set(name, InnerStack);
  return InnerStack;
}
