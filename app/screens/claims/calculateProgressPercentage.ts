import { claimTexts } from './claimTexts';

const STEPS = 7;

/** How far a step of the claim has come, as the traveller reads it. */
export const calculateProgressPercentage = (step: number): string =>
  `${Math.round((step / STEPS) * 100)} % ${claimTexts('completed')}`;
