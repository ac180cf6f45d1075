export const CLOSE_MESSAGE = 'closeEvent';

/** Runs in the page: its close button closes the screen that shows it. */
export const closeScript = `(function () {
  if (!window.postAppCloseEvent) {
    window.postAppCloseEvent = function () {
      window.ReactNativeWebView.postMessage('${CLOSE_MESSAGE}');
    };
  }
  function attach() {
    var button = document.getElementById('controlledCloseButton');
    if (!button) return;
    button.removeEventListener('click', window.postAppCloseEvent);
    button.addEventListener('click', window.postAppCloseEvent);
  }
  attach();
  document.addEventListener('DOMContentLoaded', attach);
})();
true;`;
