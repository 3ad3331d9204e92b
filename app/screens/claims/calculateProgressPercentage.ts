import { claimTexts } from './claimTexts';

const STEPS = 7;

export const calculateProgressPercentage = (step: number): string =>
  `${Math.round((step / STEPS) * 100)} % ${claimTexts('completed')}`;
