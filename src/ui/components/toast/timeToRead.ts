/** How long a page stays in view that has just said why it closes. */
export const TIME_TO_READ = 1000;
