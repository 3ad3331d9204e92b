import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The root container, for code outside the screens; usable once `isReadyRef` is true. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const isReadyRef: { current?: boolean } = {};
