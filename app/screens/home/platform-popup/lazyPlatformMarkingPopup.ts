import { lazyPart } from '../../../components/lazyPart';

export const PlatformMarkingPopup = lazyPart(async () => (await import('./PlatformMarkingPopup')).PlatformMarkingPopup);
