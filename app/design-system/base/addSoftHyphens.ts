/** What long words of Norwegian and Swedish begin with, or hold, before they go on with a word of their own. */
const FIRST_PARTS = [
  ...[
    'avbestillings',
    'bestillings',
    'betalnings',
    'e-post',
    'forsikrings',
    'informasjons',
    'integritets',
    'internett',
    'internet',
  ],
  ...['kollektiv', 'kommunikasjons', 'kommunikations', 'kontakt', 'kvitterings', 'kvitto', 'organisasjons'],
  ...['organisations', 'overgangs', 'passagerar', 'passasjer', 'periodbiljett', 'periodebillett', 'personvern'],
  ...['presentkorts', 'reservasjons', 'reservations', 'störnings', 'tilleggs', 'tilläggs', 'transport'],
];
const seams = new RegExp(`(?:${FIRST_PARTS.join('|')})(?=[a-zåäæøö]{5})`, 'gi');

/** Large letters leave long words no room in a line: they break where they are put together, with a hyphen. */
export const addSoftHyphens = (text: string): string => text.replace(seams, '$&\u00AD');
