/*
 * The window's size and the mocks are set before the app opens, and the stack is watched from
 * before that too, so changes of pages during opening can be noted. `stackFaults` is a live array
 * that later navigation adds to.
 */
import { Dimensions, Platform } from 'react-native';

import { answerComponents } from './components';
import { finger } from './finger';
import { prepareLayout, SCREEN } from './layout';
import { openApp } from './openApp';
import { watchStack } from './stackFaults';

/** For tests: the app laid out on a phone's screen, for `finger` to touch. */
export async function openPhone() {
  await prepareLayout();
  const size = { ...SCREEN, scale: 3, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
  if (Platform.OS === 'android') jest.spyOn(Platform, 'Version', 'get').mockReturnValue(36);
  answerComponents();
  const stackFaults = watchStack();
  const app = await openApp();
  return { ...app, stackFaults, signIn: (phoneNumber: string) => app.signIn(phoneNumber, finger) };
}
