import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const platformMarkingTexts = createTextWithBundle({
  where_on_the_platform: { no: 'Hvor på plattformen?', sv: 'Var på plattformen?', en: 'Where on the platform?' },
  stand_in_sector_accessibility: {
    no: (sector: string, isPlural: boolean) =>
      `Stå i sektor ${sector} på plattformen for å være nærmest mulig vognen ${isPlural ? 'deres' : 'din'}.`,
    sv: (sector: string, isPlural: boolean) =>
      `Stå i sektor ${sector} på plattformen för att vara så nära ${isPlural ? 'er' : 'din'} vagn som möjligt`,
    en: (sector: string) => `Stand in sector ${sector} on the platform to be as close to your carriage as possible`,
  },
  stand_in: { no: 'Stå i', sv: 'Stå i', en: 'Stand in' },
  sector: {
    no: (sector: string) => ` sektor ${sector} `,
    sv: (sector: string) => ` sektor ${sector} `,
    en: (sector: string) => ` sector ${sector} `,
  },
  on_platform_description: {
    no: (isPlural: boolean) => `på plattformen for å være nærmest mulig vognen ${isPlural ? 'deres' : 'din'}`,
    sv: (isPlural: boolean) => `på plattformen för att vara så nära ${isPlural ? 'er' : 'din'} vagn som möjligt`,
    en: () => 'on the platform to be as close to your carriage as possible',
  },
  wagon_and_seats: {
    no: (wagon: string, seats: string) => `Vogn ${wagon}\nSete ${seats}`,
    sv: (wagon: string, seats: string) => `Vagn ${wagon}\nPlats ${seats}`,
    en: (wagon: string, seats: string) => `Carriage ${wagon}\nSeat ${seats}`,
  },
  track: {
    no: (track: string) => `Spor ${track}`,
    sv: (track: string) => `Spår ${track}`,
    en: (track: string) => `Track ${track}`,
  },
  wagon_and_seats_accessibility: {
    no: (wagon: string, seats: string, sector: string, track: string) =>
      `Vogn ${wagon}, sete ${seats}. Stå i sektor ${sector} på plattform ${track}`,
    sv: (wagon: string, seats: string, sector: string, track: string) =>
      `Vagn ${wagon}, plats ${seats}. Stå i sektor ${sector} på plattform ${track}`,
    en: (wagon: string, seats: string, sector: string, track: string) =>
      `Carriage ${wagon}, seat ${seats}. Stand in sector ${sector} on platform ${track}`,
  },
  new_label: { no: 'Nytt', sv: 'Ny', en: 'New' },
});
