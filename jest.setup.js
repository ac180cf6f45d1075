const { TextDecoder, TextEncoder } = require('node:util');
// What a test leaves behind may still copy something when nothing can be loaded any more.
const { deserialize, serialize } = require('node:v8');

Object.assign(globalThis, { TextDecoder, TextEncoder });
globalThis.structuredClone ??= (value) => deserialize(serialize(value));
// What the test page lacks of a browser.
globalThis.matchMedia ??= () => ({
  matches: false,
  addEventListener() {},
  removeEventListener() {},
});
// Otherwise screens hear of an answer only after a timer, which a busy machine fires too late.
require('@tanstack/react-query').notifyManager.setScheduler(queueMicrotask);
