import { lazyScreen } from '../../core/navigation/lazyScreen';

export const OperatorSelectionScreen = lazyScreen(
  () => import('./type/OperatorSelectionScreen'),
  'OperatorSelectionScreen',
);
export const SeasonTicketLocalOperatorsStack = lazyScreen(
  () => import('./local/SeasonTicketLocalOperatorsStack'),
  'SeasonTicketLocalOperatorsStack',
);
export const SeasonTicketTrainStack = lazyScreen(
  () => import('./train/SeasonTicketTrainStack'),
  'SeasonTicketTrainStack',
);
export const SeasonTicketBusStack = lazyScreen(() => import('./bus/SeasonTicketBusStack'), 'SeasonTicketBusStack');
export const SeasonTicketTrainSwedenStack = lazyScreen(
  () => import('./train-sweden/SeasonTicketTrainSwedenStack'),
  'SeasonTicketTrainSwedenStack',
);
export const VovavCampaignScreen = lazyScreen(() => import('./campaign/VovavCampaignScreen'), 'VovavCampaignScreen');
