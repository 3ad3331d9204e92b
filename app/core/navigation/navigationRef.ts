import { createNavigationContainerRef } from '@react-navigation/native';
import type { AppRoute } from './routes/AppRoute';

/** The root container, for code outside the screens; usable once `isReadyRef` is true. */
export const navigationRef = createNavigationContainerRef<Record<AppRoute, object | undefined>>();

export const isReadyRef: { current?: boolean } = {};
