/** Older web views treat these characters as line breaks. */
const toLiteral = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, (end) => (end === '\u2028' ? '\\u2028' : '\\u2029'));

/**
 * The script that passes the parameters to a seat map and redirects the map's messages to the app. If it fails, it
 * sends an error message in the format of both maps.
 */
export const initializeElmSeatChooserApp = (params: object): string => `
  var tellApp = function (message) { window.ReactNativeWebView.postMessage(message); };
  try {
    document.dispatchEvent(new MessageEvent('message', { data: ${toLiteral(JSON.stringify(params))} }));
    window.postMessage = tellApp;
  } catch (error) {
    tellApp(JSON.stringify({ ok: false, type: 'ERROR' }));
  }`;
