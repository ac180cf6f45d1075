const { TextDecoder, TextEncoder } = require('node:util');

Object.assign(globalThis, { TextDecoder, TextEncoder });
globalThis.structuredClone ??= (value) =>
  require('node:v8').deserialize(require('node:v8').serialize(value));
// What the test page lacks of a browser.
globalThis.matchMedia ??= () => ({
  matches: false,
  addEventListener() {},
  removeEventListener() {},
});
// Otherwise screens hear of an answer only after a timer, which a busy machine fires too late.
require('@tanstack/react-query').notifyManager.setScheduler(queueMicrotask);
