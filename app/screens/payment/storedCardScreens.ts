// Loaded as one chunk: code shared by two chunks would end up in the main bundle.
export { NetsTerminal } from './stored-cards/NetsTerminal';
export { PaymentScreen } from './stored-cards/PaymentScreen';
