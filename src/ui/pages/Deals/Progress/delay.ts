/** The sheet has left the screen by then: what the answer opens does not run into it. */
export const AFTER_CLOSING = 200;
