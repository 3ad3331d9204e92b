/**
 * Holds the stops that the travel code shares, together with lookups and distances. Both tables
 * are parsed once on load into `stops`, Norway before Sweden, and the index by key holds the same
 * objects, so stops can be compared by identity. A stop's reference is derived from its row's
 * place in the table, which makes the order of rows part of the data. Walking times build on the
 * direct distance between two positions.
 */
export interface Stop {
  /**
   * Used to name a stop in hops and lookups, so it must be unique across both countries.
   */
  key: string;
  name: string;
  latitude: number;
  longitude: number;
  /**
   * Also tells the country: the station list and the Swedish deviations recognise Swedish stops by
   * it.
   */
  timezone: 'Europe/Oslo' | 'Europe/Stockholm';
  /** The stop's number in its country's register. */
  reference: { origin: 'NSR' | 'RESROBOT'; code: string };
}

/**
 * Each entry has a key, name and position. References depend on the order, so add new stops at the end of their
 * country.
 */
const NORWAY = `
OSL Oslo S 59.9109 10.7529 | NTH Nationaltheatret 59.9147 10.7324 | SKO Skøyen 59.9226 10.6785
LYS Lysaker 59.9130 10.6346 | SAN Sandvika 59.8923 10.5237 | ASK Asker 59.8333 10.4347
DRM Drammen stasjon 59.7402 10.2037 | KBG Kongsberg 59.6719 9.6507 | BOT Bø i Telemark 59.4155 9.0684
NEL Nelaug 58.6583 8.6306 | KRS Kristiansand 58.1455 7.9877 | EGR Egersund 58.4513 6.0007
SDN Sandnes 58.8519 5.7359 | STV Stavanger 58.9668 5.7324 | HON Hønefoss 60.1688 10.2480
GOL Gol 60.6966 8.9723 | GEI Geilo 60.5345 8.2064 | FIN Finse 60.6017 7.5046
MYR Myrdal 60.7350 7.1224 | VOS Voss 60.6290 6.4105 | BRG Bergen stasjon 60.3903 5.3331
LIL Lillestrøm 59.9529 11.0455 | GAR Oslo lufthavn 60.1934 11.0979 | EID Eidsvoll 60.3307 11.2618
HAM Hamar 60.7914 11.0565 | LHM Lillehammer 61.1145 10.4614 | OTT Otta 61.7725 9.5393
DOM Dombås 62.0744 9.1213 | OPP Oppdal 62.5945 9.6900 | STO Støren 63.0402 10.2844
TRD Trondheim S 63.4363 10.3989 | VRN Værnes 63.4574 10.9240 | STK Steinkjer 64.0124 11.4986
MOS Mosjøen 65.8405 13.1920 | MIR Mo i Rana 66.3106 14.1384 | FAU Fauske 67.2581 15.3926
BOD Bodø 67.2885 14.3930 | SKI Ski 59.7193 10.8352 | MSS Moss 59.4336 10.6603
FRE Fredrikstad 59.2087 10.9502 | SAR Sarpsborg 59.2860 11.1189 | HAL Halden 59.1206 11.3850
TON Tønsberg 59.2717 10.4099 | SFJ Sandefjord 59.1349 10.2212 | LAR Larvik 59.0493 10.0333
POR Porsgrunn 59.1401 9.6580 | SKN Skien 59.2193 9.6018 | KVG Kongsvinger 60.1880 12.0048
GJO Gjøvik 60.7973 10.6936 | JBT Jernbanetorget 59.9119 10.7501 | MAJ Majorstuen 59.9297 10.7153
BLI Blindern 59.9403 10.7163 | AKB Aker brygge 59.9094 10.7263 | NES Nesoddtangen 59.8641 10.6592
SOL Solli plass 59.9150 10.7187 | BBS Bergen busstasjon 60.3886 5.3337 | BGO Bergen lufthavn 60.2919 5.2222
STD Stord 59.7793 5.4998 | HAU Haugesund 59.4138 5.2680 | NKB Notodden 59.5594 9.2603
ARE Arendal 58.4610 8.7660 | FLA Flåm 60.8630 7.1139 | ALE Ålesund 62.4722 6.1549 | AND Åndalsnes 62.5675 7.6870`;

const SWEDEN = `
STH Stockholm C 59.3300 18.0580 | UPP Uppsala C 59.8586 17.6463 | VAS Västerås C 59.6072 16.5519
ORE Örebro C 59.2785 15.2110 | KAR Karlstad C 59.3780 13.4990 | ARV Arvika 59.6553 12.5890
GBG Göteborg C 57.7089 11.9735 | TRO Trollhättan C 58.2873 12.2985 | BOR Borås C 57.7204 12.9316
SKV Skövde C 58.3907 13.8532 | NRK Norrköping C 58.5966 16.1838 | LNK Linköping C 58.4166 15.6252
JON Jönköping C 57.7844 14.1628 | HSB Helsingborg C 56.0437 12.6946 | LUN Lund C 55.7081 13.1870
MAL Malmö C 55.6092 13.0007 | GAV Gävle C 60.6758 17.1513 | SUN Sundsvall C 62.3866 17.3161
OST Östersund C 63.1702 14.6378 | DUV Åre 63.3990 13.0770 | UME Umeå C 63.8297 20.2665
LUL Luleå C 65.5843 22.1655 | KIR Kiruna 67.8672 20.2010`;

/** The app refers to this stop by its real number. */
const OSLO_S = 337;

/**
 * `first` is the number of the first row. Nationaltheatret, at index 1, becomes
 * NSR:StopPlace:58002, and Uppsala becomes 740000002.
 */
function parse(text: string, country: Pick<Stop, 'timezone'> & { origin: Stop['reference']['origin'] }, first: number) {
  // Trimming removes the line break at the start of the table. Without it there would be an empty
  // first row, and each number after it would shift by one.
  return text
    .trim()
    .split(/\s*[|\n]\s*/)
    .map((row, index): Stop => {
      // The name may contain spaces, as only the last two numbers are split off: "BOT Bø i
      // Telemark 59.4155 9.0684" gives the name "Bø i Telemark". The pattern has no minus sign, so
      // it fits only northern and eastern positions. A row that doesn't match raises no error but
      // yields an empty key and NaN coordinates.
      const [, key = '', name = '', latitude, longitude] = /^(\w+) (.+) ([\d.]+) ([\d.]+)$/.exec(row) ?? [];
      // Oslo S still takes up its place in the count, so the rows after it keep their numbers.
      const number = key === 'OSL' ? OSLO_S : first + index;
      const code = country.origin === 'NSR' ? `NSR:StopPlace:${number}` : String(number);
      return {
        key,
        name,
        latitude: Number(latitude),
        longitude: Number(longitude),
        timezone: country.timezone,
        reference: { origin: country.origin, code },
      };
    });
}

export const stops: readonly Stop[] = [
  ...parse(NORWAY, { timezone: 'Europe/Oslo', origin: 'NSR' }, 58001),
  ...parse(SWEDEN, { timezone: 'Europe/Stockholm', origin: 'RESROBOT' }, 740000001),
];

/**
 * If a key occurred twice, the later row would win here while both stayed in `stops`.
 */
const stopByKey = new Map(stops.map((stop) => [stop.key, stop]));

/**
 * Throws for an unknown key, so callers needn't check for undefined.
 */
export function getStop(key: string): Stop {
  const stop = stopByKey.get(key);
  if (!stop) throw new Error(`There is no stop ${key}`);
  return stop;
}

export interface Position {
  latitude: number;
  longitude: number;
}

/** Parses a position such as "59.91,10.75". */
export const readPosition = (text: string | null): Position | undefined => {
  // Null, an empty text, a missing part and anything that isn't a number all give undefined. So
  // does a coordinate of exactly 0.
  const [latitude, longitude] = (text ?? '').split(',').map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
};

/** The direct distance in metres. */
export function getDistance(a: Position, b: Position): number {
  const radians = Math.PI / 180;
  // Treats the area between the points as flat. Degrees of longitude shrink towards the poles, so
  // they are scaled by the cosine of the mean latitude: at 60 degrees north, one degree east is
  // about 55.6 km, while one degree north is about 111.2 km.
  const x = (b.longitude - a.longitude) * radians * Math.cos(((a.latitude + b.latitude) / 2) * radians);
  const y = (b.latitude - a.latitude) * radians;
  return Math.hypot(x, y) * 6_371_000;
}

/** Minutes on foot for a direct distance; the route on streets is a third longer. */
export const getWalkMinutes = (metres: number): number => Math.ceil((metres * 1.33) / 80);
