import { notBuilt } from '../../components/notBuilt';

export { DeparturesAndArrivalsStack } from './DeparturesAndArrivalsStack';
export { departuresAndArrivalsStackOptions } from './departuresAndArrivalsStackOptions';
export const DeviationSwedenStack = notBuilt('DeviationSwedenStack');
