// One piece of code to load: what two pieces share would load with the app itself.
export { NetsTerminal } from './stored-cards/NetsTerminal';
export { PaymentScreen } from './stored-cards/PaymentScreen';
