import { act, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let root: Root;

/** Where `draw` puts things. Each test of a file that imports it finds it empty. */
export const page = document.body.appendChild(document.createElement('div'));
beforeEach(() => {
  root = createRoot(page);
});
afterEach(() => act(async () => root.unmount()));

export const draw = (element: ReactNode) => act(async () => root.render(element));

/** A field tells of a text only when it comes by the browser's own setter. */
export const typeInto = (field: HTMLInputElement | HTMLTextAreaElement, text: string) =>
  act(async () => {
    const { set } = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')!;
    set!.call(field, text);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
