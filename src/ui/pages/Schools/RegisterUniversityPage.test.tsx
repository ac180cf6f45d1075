/*
 * Drives the university picker through its typed-in path: a search that finds nothing, the button
 * that opens the registration page, three typed names, and the answer that comes back to the
 * picker. The services are mocked, and the replies that add a level take their ids from one
 * counter, in the order of the calls. The shared helper goes as far as the last press, so the two
 * tests differ only in `searchMode`, which decides whether the picker then ends or goes on.
 */
import { act } from 'react';

import { AdminApiService } from '@/services/AdminApiService';
import { CommonApiService } from '@/services/CommonApiService';
import { openStack } from '@/testing/stack';

import type { SelectUniversityParams } from './params';
import RegisterUniversityPage from './RegisterUniversityPage';
import SelectUniversityPage from './SelectUniversityPage';

jest.mock('@/services/AdminApiService');
jest.mock('@/services/CommonApiService');

// The lists are empty, so no keyword has a match and the way to typing a name shows. The same
// object is returned on each call, which keeps callbacks that depend on the lists stable between
// renders.
jest.mock('@/state/codes', () => {
  const codes = { universities: [], universityGrades: [] };
  return { useSystemCode: () => codes };
});

const Form = () => null;

let id = 900;
const add = async (name: string) => ({ isSuccess: true, item: { id: ++id, name } });
beforeEach(() => {
  id = 900;
  jest.mocked(AdminApiService.AddUniversity).mockImplementation(add);
  jest.mocked(AdminApiService.AddCampus).mockImplementation((_, name) => add(name));
  // The reply names the department differently on purpose: the result must carry the name as typed
  // and take only the id from here.
  jest.mocked(AdminApiService.AddDepartment).mockImplementation(() => add('다르게 적힌 이름'));
  // A failed registration makes the page answer with the typed university itself, which is what
  // the first test checks.
  jest.mocked(CommonApiService.registerCode).mockResolvedValue({ isSuccess: false });
});

async function typeUniversity(params: Partial<SelectUniversityParams>) {
  const onComplete = jest.fn();
  const stack = await openStack({
    Form: { component: Form },
    SelectUniversityPage: { component: SelectUniversityPage },
    RegisterUniversityPage: { component: RegisterUniversityPage, header: 'single' },
  });
  const type = (text: string) =>
    act(async () => {
      const field = [...stack.page.querySelectorAll('input')].at(-1)!;
      // React tracks the value it last saw on the element, so the prototype's setter is used to
      // get past that tracking. With a plain assignment React would take the event for no change.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, text);
      field.dispatchEvent(new Event('input', { bubbles: true }));
    });
  await stack.open('SelectUniversityPage', { canRegister: true, onComplete, ...params });
  await type('없는 대학');
  await act(() => new Promise((searched) => setTimeout(searched, 400)));
  await stack.press('직접입력');
  for (const [name, button] of [
    ['새 대학', '다음'],
    ['본교', '다음'],
    ['새 학과', '완료'],
  ]) {
    await type(name);
    await stack.press(button);
  }
  return { stack, onComplete };
}

test('a typed-in university ends a picker that stops at the campus', async () => {
  const { stack, onComplete } = await typeUniversity({ searchMode: 'to_campus' });
  // The counter starts at 900 and each added level takes the next number: university 901, campus
  // 902, department 903.
  expect(onComplete.mock.calls).toEqual([
    [
      expect.objectContaining({
        university: { id: 901, name: '새 대학' },
        universityCampus: { id: 902, name: '본교', department: { id: 903, name: '새 학과' } },
      }),
    ],
  ]);
  expect(stack.routes()).toEqual(['Form']);
  await stack.close();
});

test('otherwise the picker goes on with the year of entry', async () => {
  // Without a mode the last step is 4, which is not below the grade step 3, so the picker stores
  // the university and moves on instead of completing.
  const { stack, onComplete } = await typeUniversity({});
  expect(onComplete).not.toHaveBeenCalled();
  expect(stack.routes()).toEqual(['Form', 'SelectUniversityPage']);
  expect(stack.page.textContent).toContain('학번을 선택해주세요');
  await stack.close();
});
