import type { ComponentType } from 'react';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { MenuStackRoute } from '../../core/navigation/routes/MenuStackRoute';
import { pushSubscriptionTexts as text } from './pushSubscriptionTexts';
import type { SubscriptionSettingsParams } from './settings/SubscriptionSettingsScreen';

const load = () => import('./alertScreens');

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
type Screens = [route: MenuStackRoute, component: ComponentType<any>, getTitle: (params: any) => string][];

const getSettingsTitle = ({ subscription }: Partial<SubscriptionSettingsParams> = {}) =>
  subscription ? `${subscription.from.name} ${text('to')} ${subscription.to.name}` : '';

/** The screens that are part of the menu's stack. */
export const NotificationsGroup: Screens = [
  [MenuStackRoute.NOTIFICATIONS, lazyScreen(load, 'NotificationsScreen'), () => text('notifications')],
  [MenuStackRoute.ADD_SUBSCRIPTION, lazyScreen(load, 'AddSubscriptionScreen'), () => text('add_notification')],
  [MenuStackRoute.SUBSCRIPTION_SETTINGS, lazyScreen(load, 'SubscriptionSettingsScreen'), getSettingsTitle],
];
