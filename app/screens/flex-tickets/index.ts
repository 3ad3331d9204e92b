import { lazyScreen } from '../../core/navigation/lazyScreen';

export const FlexTicketOverviewScreen = lazyScreen(
  () => import('./overview/FlexTicketOverviewScreen'),
  'FlexTicketOverviewScreen',
);

export const FlexTicketStack = lazyScreen(() => import('./buy/FlexTicketStack'), 'FlexTicketStack');
