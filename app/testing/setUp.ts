import { AppState } from 'react-native';

// Jest's own stand-in has a function here, which is no state.
beforeEach(() => void Object.assign(AppState, { currentState: 'active' }));
