import {
  AltTransportFill18Icon,
  AltTransportFill24Icon,
  AltTransportFill30Icon,
  BusFill18Icon,
  BusFill24Icon,
  BusFill30Icon,
  ExpressBusFill18Icon,
  ExpressBusFill24Icon,
  ExpressBusFill30Icon,
  FerryFill18Icon,
  FerryFill24Icon,
  FerryFill30Icon,
  SubwayFill18Icon,
  SubwayFill24Icon,
  SubwayFill30Icon,
  TrainFill18Icon,
  TrainFill24Icon,
  TrainFill30Icon,
  TramFill18Icon,
  TramFill24Icon,
  TramFill30Icon,
  WalkFill18Icon,
  WalkFill24Icon,
  WalkFill30Icon,
} from './icons';
import { tokens } from './theme';

const train = { sm: TrainFill18Icon, md: TrainFill24Icon, lg: TrainFill30Icon };
const expressBus = { sm: ExpressBusFill18Icon, md: ExpressBusFill24Icon, lg: ExpressBusFill30Icon };
const bus = { sm: BusFill18Icon, md: BusFill24Icon, lg: BusFill30Icon };
const ferry = { sm: FerryFill18Icon, md: FerryFill24Icon, lg: FerryFill30Icon };
const subway = { sm: SubwayFill18Icon, md: SubwayFill24Icon, lg: SubwayFill30Icon };
const tram = { sm: TramFill18Icon, md: TramFill24Icon, lg: TramFill30Icon };
const altTransport = { sm: AltTransportFill18Icon, md: AltTransportFill24Icon, lg: AltTransportFill30Icon };
const walk = { sm: WalkFill18Icon, md: WalkFill24Icon, lg: WalkFill30Icon };
const { darkGrey } = tokens.color.alias;

/** Icons and colours of each means of transport. */
export const variantStyling = {
  'local-train': {
    icons: train,
    mainBackgroundColor: 'linjetag.lokaltog',
    accentBackgroundColor: 'linjetag.lokaltogLight',
    iconColor: 'white',
  },
  'region-train': {
    icons: train,
    mainBackgroundColor: 'linjetag.regiontog',
    accentBackgroundColor: 'linjetag.regiontogLight',
    iconColor: 'white',
  },
  'region-express-train': {
    icons: train,
    mainBackgroundColor: 'linjetag.regionEkspress',
    accentBackgroundColor: 'linjetag.regionEkspressLight',
    iconColor: 'white',
  },
  'long-distance-train': {
    icons: train,
    mainBackgroundColor: 'linjetag.fjerntog',
    accentBackgroundColor: 'linjetag.fjerntogLight',
    iconColor: 'white',
  },
  'airport-express-train': {
    icons: train,
    mainBackgroundColor: 'linjetag.flytog',
    accentBackgroundColor: 'linjetag.flytogLight',
    iconColor: 'white',
  },
  'tavo-bus': {
    icons: expressBus,
    mainBackgroundColor: 'linjetag.tavoBuss',
    accentBackgroundColor: 'linjetag.tavoBussLight',
    iconColor: 'white',
  },
  'local-bus': {
    icons: bus,
    mainBackgroundColor: 'linjetag.lokalbuss',
    accentBackgroundColor: 'linjetag.lokalbussLight',
    iconColor: 'white',
  },
  ferry: {
    icons: ferry,
    mainBackgroundColor: 'linjetag.ferge',
    accentBackgroundColor: 'linjetag.fergeLight',
    iconColor: 'white',
  },
  subway: {
    icons: subway,
    mainBackgroundColor: 'linjetag.tbane',
    accentBackgroundColor: 'linjetag.tbaneLight',
    iconColor: 'white',
  },
  tram: {
    icons: tram,
    mainBackgroundColor: 'linjetag.trikk',
    accentBackgroundColor: 'linjetag.trikkLight',
    iconColor: 'white',
  },
  'alt-transport': {
    icons: altTransport,
    mainBackgroundColor: 'linjetag.altTransport',
    accentBackgroundColor: 'linjetag.altTransportLight',
    iconColor: darkGrey,
  },
  walk: {
    icons: walk,
    mainBackgroundColor: 'white',
    accentBackgroundColor: 'white',
    iconColor: darkGrey,
    borderColor: 'osloGrey',
  },
} as const;

export type LineTagVariant = keyof typeof variantStyling;
export type LineTagSize = 'sm' | 'md' | 'lg';
