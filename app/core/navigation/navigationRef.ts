import { createNavigationContainerRef } from '@react-navigation/native';
import type { AppRoute } from './routes/AppRoute';

/** The root navigation container, for code outside of screens. Usable once `isReadyRef.current` is true. */
export const navigationRef = createNavigationContainerRef<Record<AppRoute, object | undefined>>();

export const isReadyRef: { current?: boolean } = {};
