import { type Decoder, JsonDecoder } from '../decoding/JsonDecoder';

export const FeatureToggleType = { BOOL: 'BOOL', STRING: 'STRING', INTEGER: 'INTEGER' } as const;
export type FeatureToggleType = (typeof FeatureToggleType)[keyof typeof FeatureToggleType];

interface ToggleDefinition<Value> {
  kind: FeatureToggleType;
  decoder: Decoder<Value>;
  defaultValue: Value;
}

export const booleanFlag = (defaultValue: boolean): ToggleDefinition<boolean> => ({
  kind: FeatureToggleType.BOOL,
  decoder: JsonDecoder.failover(defaultValue, JsonDecoder.boolean),
  defaultValue,
});

export const integerFlag = (defaultValue: number): ToggleDefinition<number> => ({
  kind: FeatureToggleType.INTEGER,
  decoder: JsonDecoder.failover(defaultValue, JsonDecoder.number),
  defaultValue,
});

export const stringFlag = <Value extends string>(
  decoder: Decoder<Value>,
  defaultValue: Value,
): ToggleDefinition<Value> => ({
  kind: FeatureToggleType.STRING,
  decoder: JsonDecoder.failover(defaultValue, decoder),
  defaultValue,
});

/** All toggles, in the order in which they are requested. */
export const toggleTable = {
  'auth-migration-modal-enabled': booleanFlag(true),
  'auth-migration-modal-with-ticket-check-enabled': booleanFlag(false),
  'christmas-spirit': booleanFlag(false),
  'show-app-rating-in-feedback': booleanFlag(false),
  'show-app-rating-in-canopy': booleanFlag(false),
  'show-app-rating-in-taxi': booleanFlag(false),
  'show-app-survey': booleanFlag(false),
  'show-christmas-calendar-button': booleanFlag(false),
  'show-compressed-legs-app': booleanFlag(false),
  'show-developer-tools': booleanFlag(false),
  'show-eco-footprint-calculation-sweden': booleanFlag(false),
  'show-max-three-passengers-taxi': booleanFlag(false),
  'show-poi-markers-in-find-journey-map': booleanFlag(false),
  'show-ladder-fare-express-buy-sweden': booleanFlag(false),
  'bruk-aktivering-fra-stepfare': booleanFlag(false),
  'show-csat-on-home-screen': booleanFlag(false),
  'csat-user-groups': integerFlag(0),
  'show-on-board-menu-link': booleanFlag(false),
  'show-bookmark-itinerary': booleanFlag(false),
  'use-new-travel-planner-input-fields': booleanFlag(false),
  'split-favorite-and-push': booleanFlag(false),
  'meny-i-bunnmeny': booleanFlag(false),
  'show-platform-marking-on-tickets': booleanFlag(false),
  'show-similar-trip-warning-in-salgsapp': booleanFlag(false),
  'ta-i-bruk-moengage': booleanFlag(false),
  'show-live-map': booleanFlag(false),
  'coupon-campaign-interval-reload': booleanFlag(false),
  'show-ruter-group-discount-message-on-all-days': booleanFlag(false),
  'show-promotion-code-app': booleanFlag(false),
  'vis-nytt-refusjonsskjema': booleanFlag(false),
  'show-train-position-button': booleanFlag(false),
  'show-ruter-campaign-for-season-tickets': booleanFlag(false),
  'show-skolefri-ticket-information': booleanFlag(false),
  'show-train-route-change-message': booleanFlag(false),
  'show-platform-marking-popup': booleanFlag(false),
  'use-entur-personalised-pricing': booleanFlag(false),
  'use-resrobot-ims-and-nds-for-sales-in-sweden': booleanFlag(false),
  'first-travel-date-for-resrobot-ims-and-nds-in-sweden': stringFlag<string>(JsonDecoder.string, 'off'),
  'use-id-tickets-in-app': booleanFlag(false),
};

type ToggleTable = typeof toggleTable;

export type FeatureToggles = { [Key in keyof ToggleTable]: ToggleTable[Key]['defaultValue'] };
