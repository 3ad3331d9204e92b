import './app/platform/GestureHandlerRootView';
import './app/platform/secureRandom';
import { completeSignInWindow } from './app/platform/identityClient';

// The window that comes back from the identity provider only hands over its answer.
if (!completeSignInWindow()) require('./app/shell/startTavo').startTavo();
