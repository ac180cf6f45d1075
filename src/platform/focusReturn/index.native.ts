// Phones keep the place of each page by themselves.
export {};
