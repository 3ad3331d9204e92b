function start() {
  require('expo'); // What is loaded later needs its loader.
  require('./app/platform/GestureHandlerRootView');
  require('./app/platform/secureRandom');
  // The window that comes back from the identity provider only hands over its answer.
  const { completeSignInWindow } = require('./app/platform/identityClient');
  if (!completeSignInWindow()) require('./app/shell/startTavo').startTavo();
}

// A browser refuses a few of the first style rules, and while the whole file is still running it would read all of it
// again, to say where that happened.
if ('document' in globalThis) Promise.resolve().then(start);
else start();
