import { notBuilt } from '../../../../components/notBuilt';

export const WheelchairInformationScreen = notBuilt('WheelchairInformationScreen');
