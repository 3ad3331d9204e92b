import type { ValidationData } from '../ValidationData';
import { readSingleValidationDataFromDatabase } from './validationDataTable';

/** Today's record of a ticket. Rejects if there is none. */
export async function getSingleValidationDataFromDatabase(
  ticketId: string,
  operatingTimeOffsetInMinutes = 0,
): Promise<ValidationData> {
  const found = await readSingleValidationDataFromDatabase(ticketId, operatingTimeOffsetInMinutes).catch(() => {});
  if (!found) throw new Error(`Failed to find validation data for ${ticketId}`);
  return found;
}
