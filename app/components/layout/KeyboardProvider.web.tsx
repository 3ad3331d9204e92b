import { Fragment } from 'react';

/** Not needed: browsers make space for the keyboard by themselves. */
export const KeyboardProvider = Fragment;
