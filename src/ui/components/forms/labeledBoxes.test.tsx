/*
 * Checks how the labelled boxes treat values given, text typed and presses, by drawing them on a
 * page and reading the DOM.
 */
import { act, type ComponentProps } from 'react';

import { draw, page, typeInto } from '@/testing/page';

import { LabeledPickerButtonBox } from './LabeledPickerButtonBox';
import { LabeledTextInputBox } from './LabeledTextInputBox';

const field = () => page.querySelector('input')!;
const type = (text: string) => typeInto(field(), text);

type Props = Partial<ComponentProps<typeof LabeledTextInputBox>>;
const show = (props: Props) => draw(<LabeledTextInputBox labelText="수업료" {...props} />);

// Each case draws the box twice, first with '300,000'. A new value replaces the text and loses its
// commas; undefined, '' and 0 are all falsy, so 300000 stays.
test.each<[next: Props['value'], shown: string]>([
  [500000, '500000'],
  ['1,250,000', '1250000'],
  [undefined, '300000'],
  ['', '300000'],
  [0, '300000'],
])('a number box that showed 300000 and is given %j shows "%s"', async (value, shown) => {
  await show({ needNumFormat: true, value: '300,000' });
  expect(field().value).toBe('300000');
  await show({ needNumFormat: true, value });
  expect(field().value).toBe(shown);
});

// One edit has to give exactly one report, equal to what the field then shows. In the second case
// the caller's value stays 5 after the field is emptied: as the prop didn't change, the box must
// not put the 5 back.
test.each<[Props, typed: string, told: string]>([
  [{ needNumFormat: true }, '12-a,3', '123'],
  [{ needNumFormat: true, value: 5 }, '', ''],
  [{ needStrFormat: true }, '김 1,000', '김 1,000'],
])('a box with %j takes "%s" as "%s"', async (props, typed, told) => {
  const onChangeText = jest.fn();
  await show({ ...props, onChangeText });
  await type(typed);
  expect(onChangeText.mock.calls).toEqual([[told]]);
  expect(field().value).toBe(told);
});

// The locked field passes its press to the row around it, so the click goes to the parent element.
// The mock isn't reset between the halves, which is why the second expects 2 calls.
test('a field under its label that tells its presses is locked, one beside its label is not', async () => {
  const onFocus = jest.fn();
  await show({ isCol: true, onFocus });
  expect(field().readOnly).toBe(true);
  await act(async () => field().parentElement!.click());
  expect(onFocus).toHaveBeenCalledTimes(1);

  await show({ onFocus });
  expect(field().readOnly).toBe(false);
  await act(async () => field().focus());
  expect(onFocus).toHaveBeenCalledTimes(2);
});

test('a disabled picker box shows that nothing is chosen, and takes no press', async () => {
  const onPress = jest.fn();
  await draw(<LabeledPickerButtonBox labelText="은행" disabled onPress={onPress} />);
  const button = page.querySelector<HTMLElement>('[role=button]')!;
  await act(async () => button.click());
  // With neither value nor placeholder, the button falls back to this text.
  expect(button.textContent).toBe('선택');
  expect(onPress).not.toHaveBeenCalled();
});
