export { SearchAndBuyStack } from './SearchAndBuyStack';
