import { PositionError, PositionErrorCode, type PositionFix } from '../../../platform/positionTypes';
import { mapPositionError } from './mapPositionError';
import { followPosition } from './positionWatch';

/** One fix of the device's position, or a failure when none comes within the limit (in milliseconds). */
export async function getCurrentLocationOnceWithTimeout(timeLimit: number): Promise<PositionFix> {
  let end = () => {};
  try {
    return await new Promise<PositionFix>((resolve, reject) => {
      const take = (fix: PositionFix) => {
        end(); // at once, or the phone would begin to look for the next one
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
