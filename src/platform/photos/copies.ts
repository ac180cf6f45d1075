/** A browser leaves none. */
export const deleteCopies = async () => {};
