import { notBuilt } from '../../components/notBuilt';

export { departuresAndArrivalsStackOptions } from './departuresAndArrivalsStackOptions';
export const DeparturesAndArrivalsStack = notBuilt('DeparturesAndArrivalsStack');
export const DeviationSwedenStack = notBuilt('DeviationSwedenStack');
