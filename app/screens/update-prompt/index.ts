export { SunsettingModal } from './SunsettingModal';
