// Browsers have a secure source of random values of their own.
export {};
