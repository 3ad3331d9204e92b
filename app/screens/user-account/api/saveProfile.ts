import moment from 'moment-timezone';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { getShownProfile } from '../../../core/session/loginState';
import { rememberTraveller } from '../../../core/session/rememberTraveller';
import type { UserProfile } from '../../../core/session/UserProfile';
import { forgetWithTraveller } from '../../../core/state/forgetWithTraveller';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getUserProfile, type ProfileUpdate, updateUserWithMoreInfo } from './userProfileApi';

interface ProfileSave<End> {
  /** Lays what was changed over the newest profile: that may have come since the form was opened. */
  toUpdate: (newest: UserProfile) => ProfileUpdate;
  returnEnturDataByDefault?: boolean;
  /** Puts a newer profile into the login store, whatever the end. */
  store: (profile: UserProfile) => unknown;
  done: () => End;
  failed: (error: unknown) => End;
  left: () => End;
}

let latestSave: Promise<unknown> = Promise.resolve();

// Nobody waits for what the last traveller has changed.
forgetWithTraveller(() => {
  latestSave = Promise.resolve();
});

/**
 * Changes the traveller's profile, one change after the other. Each update carries all of it, so that the newest is asked for
 * first: another phone may have changed the rest.
 */
export function saveProfile<End>(change: ProfileSave<End>): Promise<End> {
  const isSameTraveller = rememberTraveller();
  const takeTurn = async () => {
    await loadNewest(change);
    const newest = getShownProfile();
    return newest && isSameTraveller() ? send(change, newest) : change.left();
  };
  const saving = latestSave.then(takeTurn);
  latestSave = saving.catch(doNothingAndReturnUndefined);
  return saving;
}

async function loadNewest<End>({ store, returnEnturDataByDefault }: ProfileSave<End>): Promise<void> {
  const known = getShownProfile();
  const loading = known && getUserProfile(known.userId, returnEnturDataByDefault, 5000);
  const newest = await loading?.catch(doNothingAndReturnUndefined);
  if (newest) store(newest);
}

function send<End>(change: ProfileSave<End>, newest: UserProfile): Promise<End> {
  const { toUpdate, returnEnturDataByDefault, store, done, failed, left } = change;
  const update = toUpdate(newest);
  return changeOwnData({
    send: () => updateUserWithMoreInfo(update, returnEnturDataByDefault),
    load: () => getUserProfile(newest.userId, returnEnturDataByDefault),
    isDone: (now) => isSavedAs(now, update),
    done: (saved, now) => {
      const profile = saved ?? now;
      if (profile) store(profile);
      return done();
    },
    failed: (error, now) => {
      if (now) store(now);
      return failed(error);
    },
    left,
  });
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
