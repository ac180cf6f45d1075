import { type Id, sameId } from './ids';

const isFilled = (part: unknown) => (Array.isArray(part) ? part.length > 0 : !!part);

/** What was emptied again is as good as never filled in. */
export const toFilledText = (value: unknown) =>
  JSON.stringify(value, (_, part: unknown) => (isFilled(part) ? part : undefined));

/**
 * What a form has changed since it was `opened`, and the rest as it is `now`: that may have been
 * changed on another device.
 */
export const withOwnChanges = <Form extends object>(
  written: Form,
  opened: Partial<Form>,
  now: Partial<Form> = {},
): Form => {
  const choose = ([name, value]: [string, unknown]) => {
    const [before, held] = [opened, now].map((record) => record[name as keyof Form]);
    const isOwn = value !== before && toFilledText(value) !== toFilledText(before);
    // An empty answer is one, too, where there is none yet.
    const isFirst = !value && held === undefined;
    return [name, isOwn || isFirst ? value : held];
  };
  return Object.fromEntries(Object.entries(written).map(choose)) as Form;
};

const isIn = (list: readonly { id: Id }[], { id }: { id: Id }) =>
  list.some((one) => sameId(one.id, id));

/** The same for a list: what came and went here, and what came and went elsewhere. */
export const withOwnEntries = <Entry extends { id: Id }>(
  written: readonly Entry[],
  opened: readonly Entry[] = [],
  now: readonly Entry[] = [],
): Entry[] => [
  ...written.filter((one) => isIn(now, one) || !isIn(opened, one)),
  ...now.filter((one) => !isIn(opened, one) && !isIn(written, one)),
];
