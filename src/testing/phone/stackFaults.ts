import { screen } from '@testing-library/react-native/pure';
import type { TestInstance } from 'test-renderer';

import { navigationRef } from '@/platform/navigation';

const isPresented = ({ props }: TestInstance) => !/^(push)?$/.test(props.stackPresentation ?? '');

/**
 * Notes what the phone's own stack of pages can't bear: beneath what is presented and stays, Android
 * ends the app over a change, and iOS closes what lies above.
 */
export function watchStack() {
  const faults: string[] = [];
  let before: TestInstance[] = [];
  navigationRef.addListener('state', () => {
    const [stack] = screen.container.queryAll(({ type }) => type === 'RNSScreenStack');
    const pages = (stack?.children ?? []) as TestInstance[];
    const names = pages.map(({ props }) => String(props.screenId).split('-')[0]);
    for (const [place, page] of pages.entries()) {
      const was = before.indexOf(page);
      const isSame = was === place && pages.slice(0, place).every((one, at) => one === before[at]);
      if (was >= 0 && isPresented(page) && !isSame)
        faults.push(
          `${names[place]} stays open while what lies beneath changes: ${names.join(' > ')}`,
        );
    }
    before = pages;
  });
  return faults;
}
