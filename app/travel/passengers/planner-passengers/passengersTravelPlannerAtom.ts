import { atom, type WritableAtom } from 'jotai';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { isEmptyArray, isSingleton } from '../../../core/decoding/lists';
import { lenientArray } from '../../../core/decoding/recovery';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom, type Persistence } from '../../../core/state/createAtom';
import { forgetWithTraveller, onTravellerReturn } from '../../../core/state/forgetWithTraveller';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import type { AppRegion } from '../../../core/texts/AppRegion';
import { AppRegionDecoder, appRegionAtom, isNorway, isSweden } from '../../../core/texts/appRegionState';
import { keyValueStore } from '../../../platform/keyValueStore';
import { randomUuid } from '../../../platform/randomUuid';
import { type AddonType, AddonTypeDecoder } from '../AddonType';
import { type Passenger, PassengerDecoder } from '../Passenger';
import { defaultAdultPassenger, isFellowTraveller } from '../passengerRules';
import { getUpdatedPassengersFromPreviousPassengers } from './refreshPreviousPassengers';
import { toPassengersInSweden } from './toPassengersInSweden';

/** The travellers and add-ons of the search. */
export interface PassengersTravelPlannerState {
  /** A new id after every change of passengers or add-ons. */
  compositionId: string;
  passengers: Passenger[];
  addons: AddonType[];
  /** Where the passengers were chosen. */
  region?: AppRegion | undefined;
}

export const PassengersTravelPlannerStateDecoder = JsonDecoder.object<PassengersTravelPlannerState>(
  {
    compositionId: JsonDecoder.string,
    passengers: lenientArray(PassengerDecoder, 'passengers', LogSource.TRAVEL_PLANNER),
    addons: JsonDecoder.array(AddonTypeDecoder, 'addons'),
    region: JsonDecoder.optional(AppRegionDecoder),
  },
  'PassengersTravelPlannerStateDecoder',
);

/** The id of what remains of a selection after signing out. */
let remainingId: string | undefined;
/** The full selection of a traveller whose login expired, in case they sign in again. */
let toRestore: { userId: string | null; selection: PassengersTravelPlannerState } | undefined;

/** Stores the selection if it has exactly one passenger. Loading it updates that passenger's data. */
export function asyncStorageWithSetSelfEffectPassengersState(key: string): Persistence<PassengersTravelPlannerState> {
  return {
    load: () => loadPersistedPassengers(key),
    save(state) {
      // After an expired login, keeps the stored full selection instead of what remains after signing out.
      const isRemainder = state.compositionId === remainingId && appStore.get(endedLoginAtom) !== null;
      if (!isSingleton(state.passengers) || isRemainder) return;
      keyValueStore.setItem(key, JSON.stringify(state)).catch(doNothingAndReturnUndefined);
    },
  };
}

async function loadPersistedPassengers(key: string): Promise<{ value: PassengersTravelPlannerState } | undefined> {
  try {
    const stored = await keyValueStore.getItem(key);
    if (stored === null) return undefined;
    const previous = await PassengersTravelPlannerStateDecoder.decodeToPromise(JSON.parse(stored));
    if (!isSingleton(previous.passengers)) return undefined;
    const passengers = await getUpdatedPassengersFromPreviousPassengers(previous.passengers);
    if (isEmptyArray(passengers)) return undefined;
    return { value: { compositionId: randomUuid(), passengers, addons: [], region: previous.region } };
  } catch (error) {
    const message = 'Failed to parse saved passengerstate from async storage.';
    remoteLogger.error(LogSource.TRAVEL_PLANNER, message, error);
    return undefined;
  }
}

const chosenAtom = createAtom<PassengersTravelPlannerState>({
  key: GlobalStateKeys.PassengersTravelPlanner,
  owner: 'phone', // saved travellers and holders of rights are removed below
  default: { compositionId: 'DEFAULT_COMPOSITION_ID', passengers: [defaultAdultPassenger], addons: [] },
  persistence: asyncStorageWithSetSelfEffectPassengersState(TravellersKeys.Passengers),
});

const toRegion = (selection: PassengersTravelPlannerState, region: AppRegion): PassengersTravelPlannerState =>
  isSweden(region) && isNorway(selection.region)
    ? { ...selection, passengers: toPassengersInSweden(selection.passengers) }
    : selection;

/**
 * The passengers for the current region. Those chosen in Norway are adapted for Sweden, and return unchanged unless
 * others were chosen there.
 */
export const passengersTravelPlannerAtom: WritableAtom<
  PassengersTravelPlannerState,
  [PassengersTravelPlannerState],
  void
> = atom(
  (get) => toRegion(get(chosenAtom), get(appRegionAtom)),
  (get, set, changed) => {
    const isSameParty = changed.passengers === get(passengersTravelPlannerAtom).passengers; // only the add-ons changed
    const { passengers, region } = isSameParty ? get(chosenAtom) : { ...changed, region: get(appRegionAtom) };
    set(chosenAtom, { ...changed, passengers, region });
  },
);

// Saved travellers and staff rights belong to the user and are removed on sign-out. An adult or a student can stay.
forgetWithTraveller((set) => {
  // The id changes even if the passengers stay, as the next user may get other prices.
  const compositionId = randomUuid();
  remainingId = compositionId;
  set(chosenAtom, (selection) => {
    const { passengers, addons, region } = selection;
    const others = passengers.filter((passenger) => !isFellowTraveller(passenger));
    if (others.length < passengers.length) toRestore = { userId: appStore.get(endedLoginAtom), selection };
    return { compositionId, passengers: isEmptyArray(others) ? [defaultAdultPassenger] : others, addons, region };
  });
});

onTravellerReturn((set) => {
  const known = toRestore;
  toRestore = undefined;
  if (known?.userId !== appStore.get(userIdAtom)) return;
  // Passengers chosen in the meantime win.
  set(chosenAtom, (current) =>
    current.compositionId === remainingId ? { ...known.selection, compositionId: randomUuid() } : current,
  );
});
