/** Names the content of the built-in table: `codes.test.ts` tells the new one after a change. */
export const commonCodeVersion = 'b338a401c48e';
