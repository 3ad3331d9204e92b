// The screens that load together, when one of them is first opened.
export { SeasonTicketBusStack } from './bus/SeasonTicketBusStack';
export { VovavCampaignScreen } from './campaign/VovavCampaignScreen';
export { SeasonTicketLocalOperatorsStack } from './local/SeasonTicketLocalOperatorsStack';
export { SeasonTicketTrainStack } from './train/SeasonTicketTrainStack';
export { SeasonTicketTrainSwedenStack } from './train-sweden/SeasonTicketTrainSwedenStack';
export { OperatorSelectionScreen } from './type/OperatorSelectionScreen';
