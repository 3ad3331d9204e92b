// Loaded as one chunk: code shared by two chunks would end up in the main bundle.
export { MultiModalBookingStack } from './multimodal/MultiModalBookingStack';
export { BookingStack } from './stack/BookingStack';
