function start() {
  require('expo'); // modules loaded later need its loader
  require('./app/platform/GestureHandlerRootView');
  require('./app/platform/secureRandom');
  // The sign-in window that returns from the identity provider only passes on its answer.
  const { completeSignInWindow } = require('./app/platform/identityClient');
  if (!completeSignInWindow()) require('./app/shell/startTavo').startTavo();
}

// Starts only after this file has run. Browsers reject some of the first style rules, and would otherwise parse the
// whole file again to report where that happened.
if ('document' in globalThis) Promise.resolve().then(start);
else start();
