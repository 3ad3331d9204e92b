import { useAppState } from '../../../core/lifecycle/appState';

export const useIsAppActive = (): boolean => useAppState() === 'active';
