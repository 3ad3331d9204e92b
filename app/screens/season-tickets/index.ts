import { notBuilt } from '../../components/notBuilt';

export const RenewTicketStack = notBuilt('RenewTicketStack');
export const SeasonTicketLocalOperatorsStack = notBuilt('SeasonTicketLocalOperatorsStack');
export const SeasonTicketTrainStack = notBuilt('SeasonTicketTrainStack');
export const SeasonTicketBusStack = notBuilt('SeasonTicketBusStack');
export const SeasonTicketTrainSwedenStack = notBuilt('SeasonTicketTrainSwedenStack');
export const FlexTicketStack = notBuilt('FlexTicketStack');
export const FlexTicketOverviewScreen = notBuilt('FlexTicketOverviewScreen');
export const RepeatPurchaseScreen = notBuilt('RepeatPurchaseScreen');
export const VovavCampaignScreen = notBuilt('VovavCampaignScreen');
