import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A short vibration, if the phone supports it. */
export const giveLightImpact = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
