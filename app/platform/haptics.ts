import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** A short tap that the hand feels; nothing where the phone can't. */
export const giveLightImpact = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
