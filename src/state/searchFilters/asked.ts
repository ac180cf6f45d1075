import type { Id } from '@/utils/ids';

interface Item {
  code?: Id;
}

/** How the value of a filter is sent, and under which name. */
export const sent = (name: string) => (value: unknown) => ({ [name]: value });

/** An item without a code stands for "전체". */
export const sentCode = (name: string) => (item?: Item) => ({ [name]: item?.code || undefined });

export const sentCodes = (name: string) => (items?: readonly Item[]) => ({
  [name]: items?.map(({ code }) => code),
});

export const sentId = (name: string) => (row?: { id: Id }) => ({ [name]: row?.id });

export const notSent = () => ({});

/** Lessons by video have no place: the regions stay chosen, but ask for nothing. */
export const isOnline = ({ lessonMethod }: { lessonMethod?: Item }) =>
  lessonMethod?.code === 'online';
