import { PositionError, PositionErrorCode, type PositionFix } from '../../../platform/positionTypes';
import { mapPositionError } from './mapPositionError';
import { followPosition } from './positionWatch';

/** Gets the position once. Rejects if that takes longer than `timeLimit` milliseconds. */
export async function getCurrentLocationOnceWithTimeout(timeLimit: number): Promise<PositionFix> {
  let end = () => {};
  try {
    return await new Promise<PositionFix>((resolve, reject) => {
      const take = (fix: PositionFix) => {
        end(); // before returning, or the phone would look for another position
        resolve(fix);
      };
      const stopFollowing = followPosition({ onFix: take, onError: reject });
      const giveUp = () => reject(new PositionError(PositionErrorCode.TIMEOUT, `No position within ${timeLimit} ms`));
      const timer = setTimeout(giveUp, timeLimit);
      end = () => {
        stopFollowing();
        clearTimeout(timer);
      };
    });
  } catch (error) {
    mapPositionError(error);
    throw error;
  } finally {
    end();
  }
}
