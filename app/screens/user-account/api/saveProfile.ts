import moment from 'moment-timezone';
import type { ChangeOutcome } from '../../../core/session/carryOut';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { getShownProfile } from '../../../core/session/loginState';
import { rememberTraveller } from '../../../core/session/rememberTraveller';
import type { UserProfile } from '../../../core/session/UserProfile';
import { forgetWithTraveller } from '../../../core/state/forgetWithTraveller';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getUserProfile, type ProfileUpdate, updateUserWithMoreInfo } from './userProfileApi';

interface ProfileSave {
  /** Lays what was changed over the newest profile: that may have come since the form was opened. */
  toUpdate: (newest: UserProfile) => ProfileUpdate;
  returnEnturDataByDefault?: boolean;
  /** Puts a newer profile into the login store, whatever the end. */
  store: (profile: UserProfile) => unknown;
}

type ProfileOutcome = ChangeOutcome<UserProfile, UserProfile>;

let latestSave: Promise<unknown> = Promise.resolve();

// Nobody waits for what the last traveller has changed.
forgetWithTraveller(() => {
  latestSave = Promise.resolve();
});

/**
 * Changes the traveller's profile, one change after the other. Each update carries all of it, so that the newest is asked for
 * first: another phone may have changed the rest.
 */
export function saveProfile(change: ProfileSave): Promise<ProfileOutcome> {
  const isSameTraveller = rememberTraveller();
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
