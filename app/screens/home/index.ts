import { Fragment } from 'react';

export { HomeScreen } from './HomeScreen';
/** Passes its children through until the home screen has settings. */
export const HomeScreenSettingsProvider = Fragment;
