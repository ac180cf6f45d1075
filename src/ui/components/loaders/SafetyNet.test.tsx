/*
 * Checks SafetyNet by itself and under the rows of a list. A part that throws is replaced by
 * Failed until a retry, while a broken row draws nothing until another record takes its place.
 */
import { act, Fragment } from 'react';

import { draw, page } from '@/testing/page';

import { useRowNets } from '../lists/RowNet';
import { SafetyNet } from './SafetyNet';

test('a broken part leaves what stands around it, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Part = () => {
    if (isBroken) throw new Error('broken');
    return <p>part</p>;
  };
  await draw(
    <>
      <p>tabs, </p>
      <SafetyNet Failed={({ onRetry }) => <button onClick={onRetry}>again</button>}>
        <Part />
      </SafetyNet>
    </>,
  );
  expect(page.textContent).toBe('tabs, again');
  isBroken = false;
  await act(async () => page.querySelector('button')!.click());
  expect(page.textContent).toBe('tabs, part');
});

test('a row that breaks is left out, and its place taken by the next one', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The row without words throws here, as the assertion is gone at run time and join is called on
  // undefined.
  const renderItem = ({ item }: { item: { words?: string[] } }) => <p>{item.words!.join(' ')}</p>;
  const List = ({ rows }: { rows: { words?: string[] }[] }) => {
    const draw = useRowNets(renderItem);
    return rows.map((item, index) => (
      <Fragment key={index}>{draw({ item, index, target: 'Cell' })}</Fragment>
    ));
  };
  await draw(<List rows={[{ words: ['one,'] }, {}, { words: ['three'] }]} />);
  expect(page.textContent).toBe('one,three');
  // Keys are indexes, so the second net stays mounted with its fault. It gets another item as
  // shown, which clears hasFailed without a retry.
  await draw(<List rows={[{ words: ['one,'] }, { words: ['two,'] }, { words: ['three'] }]} />);
  expect(page.textContent).toBe('one,two,three');
});
