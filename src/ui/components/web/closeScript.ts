export const CLOSE_MESSAGE = 'closeEvent';
/** What a page with such a button says once it has loaded, and what any other says. */
export const CLOSE_BUTTON = { found: 'closeButtonFound', missing: 'closeButtonMissing' };

/** Runs in the page: its close button closes the screen that shows it. */
export const closeScript = `(function () {
  var id = 'controlledCloseButton';
  function tell(message) { window.ReactNativeWebView.postMessage(message); }
  function tellOfButton() {
    tell(document.getElementById(id) ? '${CLOSE_BUTTON.found}' : '${CLOSE_BUTTON.missing}');
  }
  function attach() {
    var button = document.getElementById(id);
    if (!button) return;
    button.removeEventListener('click', window.postAppCloseEvent);
    button.addEventListener('click', window.postAppCloseEvent);
  }
  if (!window.postAppCloseEvent) {
    window.postAppCloseEvent = function () { tell('${CLOSE_MESSAGE}'); };
    if (document.readyState === 'complete') tellOfButton();
    else window.addEventListener('load', tellOfButton);
  }
  attach();
  document.addEventListener('DOMContentLoaded', attach);
})();
true;`;
