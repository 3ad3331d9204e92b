import { images } from '../../images';

export const getIconForLeg = ({ transportType }: { transportType: string }) =>
  images.modalityTravelPlanner[transportType === 'BUS' ? 'bus' : 'train'];
