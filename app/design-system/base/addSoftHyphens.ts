/** First parts of long Norwegian and Swedish compounds. */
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

/** Lets long compounds break, with a hyphen, where their parts meet: large texts leave too little space. */
export const addSoftHyphens = (text: string): string => text.replace(seams, '$&\u00AD');
