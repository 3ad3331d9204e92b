import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { modeWords } from '../../legs/modeWords';

export const co2eTexts = createTextWithBundle({
  kilograms: {
    no: (amount: string) => `${amount}\u00a0kg`,
    sv: (amount: string) => `${amount}\u00a0kg`,
    en: (amount: string) => `${amount}\u00a0kg`,
  },
  footprint: {
    no: (amount: string) => `${amount} CO₂e på denne reisen`,
    sv: (amount: string) => `${amount} CO₂e på den här resan`,
    en: (amount: string) => `${amount} of CO₂e for this journey`,
  },
  will_save: {
    no: (amount: string) => `Du sparer ${amount} CO₂e`,
    sv: (amount: string) => `Du sparar ${amount} CO₂e`,
    en: (amount: string) => `You save ${amount} of CO₂e`,
  },
  has_saved: {
    no: (amount: string) => `Du sparte ${amount} CO₂e`,
    sv: (amount: string) => `Du sparade ${amount} CO₂e`,
    en: (amount: string) => `You saved ${amount} of CO₂e`,
  },
  compared_with_car: {
    no: 'Sammenlignet med bil',
    sv: 'Jämfört med bil',
    en: 'Compared with a car',
  },
  explanation: {
    no: 'Tallene gjelder én reisende. CO₂e er alle klimagasser regnet om til CO₂.',
    sv: 'Siffrorna gäller en resenär. CO₂e är alla växthusgaser omräknade till CO₂.',
    en: 'The figures are for one traveller. CO₂e is all greenhouse gases expressed as CO₂.',
  },
  TRAIN: modeWords.TRAIN,
  BUS: modeWords.BUS,
  CAR: modeWords.CAR,
  own_way: { no: 'Tog og buss', sv: 'Tåg och buss', en: 'Train and bus' },
});
