/*
 * Mounts a native stack of test screens into the document and returns the handles that drive it.
 * Actions run inside an async `act`, so await them before looking at the page or the routes.
 * Importing the module also changes globals: it sets React's act flag, puts in a `ResizeObserver`
 * that does nothing and filters `console.warn`. Every stack uses the same `navigationRef`, so
 * close one before opening the next.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { act, type ComponentType } from 'react';
import { createRoot } from 'react-dom/client';

import { navigationRef } from '@/platform/navigation';
import { wrapper as Wrapper } from '@/testing/wrapper';
import { Header } from '@/ui/components/header/Header';
import { SinglePageHeader } from '@/ui/components/header/SinglePageHeader';

Object.assign(globalThis, {
  IS_REACT_ACT_ENVIRONMENT: true,
  // The test's browser lays nothing out.
  ResizeObserver: class {
    observe() {}
    unobserve() {}
    disconnect() {}
  },
});

// Params carry callbacks by design.
const { warn } = console;
// Drops the warnings that start with this text and passes the rest on to the original. `String` is
// there because the first argument can be of any type.
console.warn = (message, ...rest) => {
  if (!String(message).startsWith('Non-serializable')) warn(message, ...rest);
};

const Stack = createNativeStackNavigator();

const headers = {
  standard: { header: (props) => <Header {...props} /> },
  single: { header: (props) => <SinglePageHeader {...props} /> },
  hidden: { header: (props) => <SinglePageHeader {...props} hidden /> },
  none: { headerShown: false },
} satisfies Record<string, NativeStackNavigationOptions>;

/**
 * Spread last into the options of screens whose name ends in `Modal`, so it adds to their header
 * options. For other names the spread of `false` adds nothing.
 */
const sheet: NativeStackNavigationOptions = { presentation: 'containedTransparentModal' };

export interface TestScreen {
  component: ComponentType;
  header?: keyof typeof headers;
}

/** For tests: a stack of the given screens in a browser page, the first one open. */
export async function openStack(screens: Record<string, TestScreen>) {
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  await act(async () =>
    root.render(
      <Wrapper>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            {Object.entries(screens).map(([name, { component, header = 'standard' }]) => (
              <Stack.Screen
                key={name}
                name={name}
                component={component}
                options={{ title: '', ...headers[header], ...(name.endsWith('Modal') && sheet) }}
              />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Wrapper>,
    ),
  );
  /** Buttons of the top screen by what they say. */
  const button = (name: string) => {
    // The label goes before the text, and the match is exact. Pages beneath may still be in the
    // document with a button of the same name, so the last match is taken.
    const found = [
      ...page.querySelectorAll<HTMLElement>('[role=button], [role=checkbox], [role=radio]'),
    ]
      .filter((one) => (one.getAttribute('aria-label') ?? one.textContent) === name)
      .at(-1);
    if (!found) throw new Error(`No button "${name}"`);
    return found;
  };
  return {
    page,
    button,
    // The async wrapper makes `act` wait for a promise too, if the action returns one.
    run: (action: () => void) => act(async () => action()),
    open: (name: string, params?: object) =>
      act(async () => navigationRef.dispatch(CommonActions.navigate(name, params))),
    /** Presses as fast as a finger can: nothing is drawn between them. */
    press: (name: string, times = 1) =>
      act(async () => {
        // Looked up once, so every click goes to the same element, even if the first one leads
        // away from its page. `press('Save', 2)` thus shows whether a double press does its work
        // twice.
        const target = button(name);
        for (let n = 0; n < times; n++) target.click();
      }),
    pressBackKey: () =>
      act(async () => {
        // The event starts at the focused element and bubbles, so handlers around that element and
        // on the document can hear it.
        (document.activeElement ?? document).dispatchEvent(
          new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, cancelable: true }),
        );
      }),
    // Names of the root stack from the bottom up, without the routes of nested navigators; empty
    // while there is no state.
    routes: () => (navigationRef.getRootState()?.routes ?? []).map(({ name }) => name),
    async close() {
      // Unmounting comes first, so that effects clean up while their elements are still in the
      // document.
      await act(async () => root.unmount());
      page.remove();
    },
  };
}
