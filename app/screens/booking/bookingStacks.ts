// One piece of code to load: what two pieces share would load with the app itself.
export { MultiModalBookingStack } from './multimodal/MultiModalBookingStack';
export { BookingStack } from './stack/BookingStack';
