import moment from 'moment-timezone';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { getShownProfile } from '../../../core/session/loginState';
import type { ChangeOutcome } from '../../../core/session/sendAndVerifyChange';
import type { UserProfile } from '../../../core/session/UserProfile';
import { forgetWithTraveller } from '../../../core/state/forgetWithTraveller';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getUserProfile, type ProfileUpdate, updateUserWithMoreInfo } from './userProfileApi';

interface ProfileSave {
  /** Applies the changes to the newest profile, which may be newer than the one in the form. */
  toUpdate: (newest: UserProfile) => ProfileUpdate;
  returnEnturDataByDefault?: boolean;
  /** Stores a newer profile in the login state, even if the save fails. */
  store: (profile: UserProfile) => unknown;
}

type ProfileOutcome = ChangeOutcome<UserProfile, UserProfile>;

let latestSave: Promise<unknown> = Promise.resolve();

// The next traveller must not wait for the last one's changes.
forgetWithTraveller(() => {
  latestSave = Promise.resolve();
});

/**
 * Saves profile changes one after the other. An update contains the whole profile, so the newest one is loaded first in
 * case another phone has changed it.
 */
export function saveProfile(change: ProfileSave): Promise<ProfileOutcome> {
  const isSameTraveller = createSameTravellerCheck();
  const takeTurn = async (): Promise<ProfileOutcome> => {
    await loadNewest(change);
    const newest = getShownProfile();
    return newest && isSameTraveller() ? send(change, newest) : { type: 'left' };
  };
  const saving = latestSave.then(takeTurn);
  latestSave = saving.catch(doNothingAndReturnUndefined);
  return saving;
}

async function loadNewest({ store, returnEnturDataByDefault }: ProfileSave): Promise<void> {
  const known = getShownProfile();
  const loading = known && getUserProfile(known.userId, returnEnturDataByDefault, 5000);
  const newest = await loading?.catch(doNothingAndReturnUndefined);
  if (newest) store(newest);
}

async function send({ toUpdate, returnEnturDataByDefault, store }: ProfileSave, newest: UserProfile) {
  const update = toUpdate(newest);
  const outcome = await changeOwnData({
    send: () => updateUserWithMoreInfo(update, returnEnturDataByDefault),
    load: () => getUserProfile(newest.userId, returnEnturDataByDefault),
    isDone: (now) => isSavedAs(now, update),
  });
  if (outcome.type === 'left') return outcome;
  const profile = (outcome.type === 'done' && outcome.result) || outcome.now;
  if (profile) store(profile);
  return outcome;
}

const isSavedAs = (
  { firstName, lastName, birthdate, phoneNumber, address }: UserProfile,
  update: ProfileUpdate,
): boolean =>
  firstName === update.firstName &&
  lastName === update.lastName &&
  (!update.birthdate || update.birthdate.isSame(moment(birthdate || null), 'day')) &&
  (phoneNumber?.nationalNumber ?? '') === (update.phoneNumber?.nationalNumber ?? '') &&
  (!update.phoneNumber?.countryCode || phoneNumber?.countryCode === update.phoneNumber.countryCode) &&
  (address.zipCode ?? '') === (update.address.zipCode ?? '');
