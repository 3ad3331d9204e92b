import { lazyScreen } from '../../core/navigation/lazyScreen';

export { departuresAndArrivalsStackOptions } from './departuresAndArrivalsStackOptions';
export const DeparturesAndArrivalsStack = lazyScreen(
  () => import('./DeparturesAndArrivalsStack'),
  'DeparturesAndArrivalsStack',
);
export const DeviationSwedenStack = lazyScreen(
  () => import('./traffic-sweden/DeviationSwedenStack'),
  'DeviationSwedenStack',
);
