import { lazyScreen } from '../../core/navigation/lazyScreen';

const load = () => import('./seasonTicketScreens');

export const OperatorSelectionScreen = lazyScreen(load, 'OperatorSelectionScreen');
export const SeasonTicketLocalOperatorsStack = lazyScreen(load, 'SeasonTicketLocalOperatorsStack');
export const SeasonTicketTrainStack = lazyScreen(load, 'SeasonTicketTrainStack');
export const SeasonTicketBusStack = lazyScreen(load, 'SeasonTicketBusStack');
export const SeasonTicketTrainSwedenStack = lazyScreen(load, 'SeasonTicketTrainSwedenStack');
export const VovavCampaignScreen = lazyScreen(load, 'VovavCampaignScreen');
