export { keyValueStore as userStore } from './keyValueStore';
