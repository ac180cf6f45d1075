// A finger needs no help.
export {};
