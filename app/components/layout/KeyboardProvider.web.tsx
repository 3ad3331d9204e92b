import { Fragment } from 'react';

/** Browsers make room for their keyboard by themselves. */
export const KeyboardProvider = Fragment;
