/** How a wizard of `size` steps moves; every function gives the same step where it can't. */
export const firstStep = (initialStep: number | undefined, size: number) =>
  initialStep && initialStep < size ? Math.max(initialStep, 0) : 0;

/** `skipSecond` leaves out the step with the index 1, both ways. */
export function stepAfter(step: number, size: number, skipSecond = false) {
  if (step >= size - 1) return step;
  return skipSecond && step === 0 && size > 2 ? 2 : step + 1;
}

export function stepBefore(step: number, skipSecond = false) {
  if (step <= 0) return step;
  return skipSecond && step === 2 ? 0 : step - 1;
}

export const stepAt = (index: number, step: number, size: number) =>
  Number.isInteger(index) && index >= 0 && index < size ? index : step;
