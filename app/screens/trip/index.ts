import { notBuilt } from '../../components/notBuilt';

export const TripStack = notBuilt('TripStack');
