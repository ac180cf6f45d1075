/** A browser leaves none. */
export const deleteCopies = async () => {};
export const findCopy = async (): Promise<undefined> => undefined;
