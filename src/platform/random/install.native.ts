/*
 * Completes `globalThis.crypto`, creating it if absent: `getRandomValues` is replaced, an existing
 * `randomUUID` stays.
 */
import { getRandomValues, randomUUID } from 'expo-crypto';

const crypto = (globalThis.crypto ??= {} as Crypto);
crypto.getRandomValues = getRandomValues as Crypto['getRandomValues'];
crypto.randomUUID ??= randomUUID as Crypto['randomUUID'];
