import { act, renderHook } from '@testing-library/react-native';

import { wrapper } from '@/testing/wrapper';

import { useCareers } from './useCareers';

const tutor = { id: 7, user: { id: 7 } };
const load = jest.fn();
const open = () =>
  renderHook(() => useCareers<string>(tutor, { name: 'careers', load }), { wrapper });

test('what a tutor changes shows on every page, and no failed load takes it away', async () => {
  load.mockResolvedValueOnce({ isSuccess: true, list: ['과외'] });
  const own = await open();
  await act(async () => {});
  expect(own.result.current).toMatchObject({ careers: ['과외'] });

  await act(async () => void own.result.current.change((held) => ['새 경력', ...held]));
  load.mockResolvedValueOnce({ isSuccess: false });
  const preview = await open();
  await act(async () => {});
  expect(load).toHaveBeenCalledTimes(2);
  for (const { result } of [own, preview]) {
    expect(result.current.careers).toEqual(['새 경력', '과외']);
  }
});
