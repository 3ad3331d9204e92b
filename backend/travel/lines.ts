import { getStop, type Stop } from './stops.ts';

export interface Line {
  id: string;
  /** The line's id in the national register. */
  serviceLineId: string;
  name: string;
  mode: 'TRAIN' | 'BUS' | 'METRO' | 'TRAM' | 'WATER';
  operator: { id: string; name: string };
  colour: string;
  /** `minute` is the departure in minutes after the start of the trip. */
  stops: readonly { stop: Stop; minute: number }[];
  /** Departures from the first stop (`out`) and from the last one (`back`), in minutes after midnight. */
  out: readonly number[];
  back: readonly number[];
  isNightTrain: boolean;
}

const TAVO = { id: 'QRG:Authority:QRT', name: 'Tavo' };
const TAVO_BUS = { id: 'QRX:Authority:1', name: 'Tavo Buss' };
const CITY = { id: 'RUT:Authority:RUT', name: 'Oslo lokaltrafikk' };
const BERGEN_LINE = 'QRG:Line:41';
const COLOURS = { TRAIN: '#00685e', BUS: '#b3261e', METRO: '#b34700', TRAM: '#2e7d32', WATER: '#003a70' };
const TAVO_BUS_COLOUR = '#00453e';

/** "06:05-23:05/60" means every 60 minutes from 06:05 to 23:05. Several times are separated by commas. */
function parseTimes(text: string): number[] {
  const minutes = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
  return text.split(',').flatMap((part) => {
    const [, first = '', last = '', every = '60'] = /^(.{5})(?:-(.{5})\/(\d+))?$/.exec(part) ?? [];
    if (!last) return minutes(first);
    const count = Math.floor((minutes(last) - minutes(first)) / Number(every)) + 1;
    return Array.from({ length: count }, (_, index) => minutes(first) + index * Number(every));
  });
}

type Row = [name: string, mode: Line['mode'], operator: Line['operator'], route: string, out: string, back: string];

const rows: Row[] = [
  [
    'RE10',
    'TRAIN',
    TAVO,
    'DRM 0 ASK 14 SAN 20 LYS 25 SKO 28 NTH 32 OSL 36 LIL 47 GAR 59 EID 70 HAM 108 LHM 152',
    '05:12-21:12/60',
    '05:06-21:06/60',
  ],
  [
    'RE11',
    'TRAIN',
    TAVO,
    'SKN 0 POR 9 LAR 31 SFJ 44 TON 65 DRM 102 ASK 115 SAN 121 LYS 126 SKO 129 NTH 133 OSL 137 LIL 148 GAR 160 EID 171',
    '04:56-20:56/60',
    '05:36-21:36/60',
  ],
  [
    'R12',
    'TRAIN',
    TAVO,
    'KBG 0 DRM 40 ASK 54 SAN 60 LYS 65 SKO 68 NTH 72 OSL 76 LIL 87 GAR 99 EID 110',
    '05:06-22:06/60',
    '05:20-22:20/60',
  ],
  ['R13', 'TRAIN', TAVO, 'DRM 0 ASK 14 SAN 20 LYS 25 SKO 28 NTH 32 OSL 36 LIL 49', '05:27-23:57/30', '05:10-23:40/30'],
  ['R14', 'TRAIN', TAVO, 'ASK 0 SAN 6 LYS 11 SKO 14 NTH 18 OSL 22 LIL 33 KVG 98', '05:33-22:33/60', '05:01-22:01/60'],
  ['RE20', 'TRAIN', TAVO, 'OSL 0 SKI 12 MSS 34 FRE 62 SAR 77 HAL 98', '05:02-23:02/60', '04:30-22:30/60'],
  ['L2', 'TRAIN', TAVO, 'SKI 0 OSL 14 NTH 18 SKO 22 LYS 25', '05:07-23:37/30', '05:25-23:55/30'],
  ['RE30', 'TRAIN', TAVO, 'OSL 0 GJO 116', '06:08-22:08/120', '05:14-21:14/120'],
  [
    'F4',
    'TRAIN',
    TAVO,
    'OSL 0 DRM 36 HON 92 GOL 181 GEI 214 FIN 256 MYR 285 VOS 332 BRG 407',
    '06:25,08:25,12:03,15:43',
    '06:52,07:59,11:59,15:59',
  ],
  ['F4', 'TRAIN', TAVO, 'OSL 0 DRM 37 HON 94 GEI 222 VOS 362 BRG 448', '23:23', '22:59'],
  [
    'F5',
    'TRAIN',
    TAVO,
    'OSL 0 DRM 33 KBG 69 BOT 115 NEL 192 KRS 270 EGR 398 SDN 452 STV 468',
    '07:25,11:25,15:25,17:25',
    '05:08,08:42,12:42,16:42',
  ],
  ['F5', 'TRAIN', TAVO, 'OSL 0 DRM 34 KBG 72 BOT 122 KRS 285 EGR 420 SDN 478 STV 495', '22:25', '22:31'],
  [
    'F6',
    'TRAIN',
    TAVO,
    'OSL 0 GAR 22 HAM 76 LHM 122 OTT 209 DOM 239 OPP 304 STO 355 TRD 402',
    '08:02,10:34,14:02,16:02',
    '08:18,10:38,13:22,15:29',
  ],
  ['F6', 'TRAIN', TAVO, 'OSL 0 GAR 23 HAM 82 LHM 131 DOM 262 OPP 330 TRD 440', '22:50', '23:10'],
  ['R70', 'TRAIN', TAVO, 'TRD 0 VRN 34 STK 126', '05:10-22:10/60', '05:00-22:00/60'],
  ['F7', 'TRAIN', TAVO, 'TRD 0 VRN 33 STK 122 MOS 319 MIR 388 FAU 526 BOD 567', '07:38,15:38', '07:27,12:27'],
  ['F7', 'TRAIN', TAVO, 'TRD 0 VRN 34 STK 127 MOS 335 MIR 411 FAU 560 BOD 604', '23:40', '21:10'],
  ['R65', 'TRAIN', TAVO, 'DOM 0 AND 78', '06:21,12:10,18:05,20:40', '07:24,10:20,15:24,18:55'],
  ['R45', 'TRAIN', TAVO, 'MYR 0 FLA 58', '08:58-18:58/120', '07:45-17:45/120'],
  ['R55', 'TRAIN', TAVO, 'NKB 0 BOT 45 SKN 95', '06:10-20:10/120', '06:40-20:40/120'],
  ['R50', 'TRAIN', TAVO, 'NEL 0 ARE 38', '06:40-22:40/120', '05:50-21:50/120'],
  ['1', 'METRO', CITY, 'JBT 0 NTH 2 MAJ 6 BLI 8', '05:30-23:50/10', '05:35-23:55/10'],
  ['12', 'TRAM', CITY, 'JBT 0 AKB 8 SOL 11 MAJ 17', '05:42-23:42/10', '05:47-23:47/10'],
  ['31', 'BUS', CITY, 'JBT 0 NTH 5 SOL 9 SKO 16 LYS 27', '00:05-23:50/15', '00:10-23:55/15'],
  ['B10', 'WATER', CITY, 'AKB 0 NES 24', '06:00-23:30/30', '05:30-23:00/30'],
  ['FB50', 'BUS', TAVO_BUS, 'BGO 0 BBS 30', '05:00-23:45/15', '03:45-23:30/15'],
  ['NW400', 'BUS', TAVO_BUS, 'BBS 0 STD 105 HAU 190 STV 320', '06:00-20:00/120', '06:00-20:00/120'],
  ['NW431', 'BUS', TAVO_BUS, 'BBS 0 VOS 105 FLA 175', '08:35,13:05,18:10', '07:30,12:05,16:50'],
  ['NW190', 'BUS', TAVO_BUS, 'OSL 0 DRM 40 POR 125 ARE 230 KRS 290', '07:00-21:00/120', '05:30-19:30/120'],
  ['NW180', 'BUS', TAVO_BUS, 'OSL 0 NKB 115 HAU 500', '08:30,15:30', '07:15,13:45'],
  ['681', 'BUS', TAVO_BUS, 'AND 0 ALE 130', '08:20,14:10,20:00', '05:00,12:10,16:35'],
  ['X2', 'TRAIN', TAVO, 'STH 0 NRK 74 LNK 98 LUN 260 MAL 272', '05:21-20:21/60', '05:07-19:07/60'],
  ['X3', 'TRAIN', TAVO, 'STH 0 SKV 122 GBG 187', '05:29-20:29/60', '05:26-20:26/60'],
  ['IC5', 'TRAIN', TAVO, 'STH 0 KAR 145 ARV 192 KVG 262 LIL 316 OSL 329', '06:22,12:22,16:22', '06:35,12:35,16:35'],
  ['M1', 'TRAIN', TAVO, 'UPP 0 STH 38 VAS 95 ORE 150', '05:09-22:09/60', '04:45-21:45/60'],
  ['M2', 'TRAIN', TAVO, 'STH 0 UPP 36 GAV 82 SUN 210 UME 385', '06:15,08:15,12:15,16:15', '05:20,09:20,13:20,17:20'],
  ['N94', 'TRAIN', TAVO, 'STH 0 UPP 42 GAV 100 SUN 245 UME 440 LUL 690 KIR 900', '18:08', '17:10'],
  ['M5', 'TRAIN', TAVO, 'SUN 0 OST 140 DUV 230 TRD 385', '07:05,15:05', '07:45,15:45'],
  [
    'GO',
    'TRAIN',
    TAVO,
    'GBG 0 TRO 38 HAL 132 SAR 152 FRE 167 MSS 195 OSL 232',
    '06:55,11:55,16:55',
    '07:01,13:01,17:01',
  ],
  ['R8', 'TRAIN', TAVO, 'GBG 0 HSB 150 LUN 180 MAL 192', '05:40-21:40/60', '05:08-21:08/60'],
  ['R9', 'TRAIN', TAVO, 'GBG 0 BOR 62', '05:30-22:30/60', '05:25-22:25/60'],
  ['R7', 'TRAIN', TAVO, 'SKV 0 JON 62', '05:50-21:50/60', '05:10-21:10/60'],
  ['853', 'BUS', TAVO_BUS, 'STH 0 LNK 160 JON 270 BOR 340 GBG 390', '07:00-19:00/240', '07:30-19:30/240'],
];

export const lines: readonly Line[] = rows.map(([name, mode, operator, route, out, back], index) => {
  const words = route.split(' ');
  const stops = words.flatMap((key, at) => (at % 2 ? [] : { stop: getStop(key), minute: Number(words[at + 1]) }));
  const [departures, length] = [parseTimes(out), stops.at(-1)?.minute ?? 0];
  return {
    id: `${name}-${index}`,
    serviceLineId: name === 'F4' ? BERGEN_LINE : `${name}-${index}`,
    name,
    mode,
    operator,
    colour: operator === TAVO_BUS ? TAVO_BUS_COLOUR : COLOURS[mode],
    stops,
    out: departures,
    back: parseTimes(back),
    isNightTrain: mode === 'TRAIN' && length > 400 && (departures[0] ?? 0) > 18 * 60,
  };
});
