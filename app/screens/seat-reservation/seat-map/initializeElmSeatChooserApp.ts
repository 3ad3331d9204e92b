/** What could end a script's line or text in older web views. */
const toLiteral = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, (end) => (end === '\u2028' ? '\\u2028' : '\\u2029'));

/**
 * The script that hands the parameters to a seat map and then takes over its way of posting. The map hears nothing of a
 * failure in it, so that the app is told in the words of both maps.
 */
export const initializeElmSeatChooserApp = (params: object): string => `
  var tellApp = function (message) { window.ReactNativeWebView.postMessage(message); };
  try {
    document.dispatchEvent(new MessageEvent('message', { data: ${toLiteral(JSON.stringify(params))} }));
    window.postMessage = tellApp;
  } catch (error) {
    tellApp(JSON.stringify({ ok: false, type: 'ERROR' }));
  }`;
