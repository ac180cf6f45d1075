/*
 * Checks the path through reviewClass for a single class, where no chooser opens and an empty
 * object will do as navigation. The toast is mocked, while the rule that words the refusal runs
 * for real.
 */
import type { AppNavigation } from '@/platform/navigation';

import { reviewClass } from './chooseDeal';
import { tellRefusal } from './tellRefusal';

jest.mock('./tellRefusal', () => ({ tellRefusal: jest.fn() }));

test('a review that is withheld opens no form, but says why', () => {
  const openForm = jest.fn();
  const press = (hiddenType?: 'temp_hidden') =>
    reviewClass(
      {} as AppNavigation,
      [{ id: 7, offer: { id: 3 }, matching: { review: { comment: '좋아요', hiddenType } } }],
      openForm,
    );
  // The withheld case goes first, because openForm must still be uncalled when it is checked. The
  // second press carries no hidden type and reaches the form.
  press('temp_hidden');
  expect(openForm).not.toHaveBeenCalled();
  expect(tellRefusal).toHaveBeenCalledWith(expect.objectContaining({ isWithheld: true }));
  press();
  expect(openForm).toHaveBeenCalledWith(3, 7, expect.objectContaining({ comment: '좋아요' }));
});
