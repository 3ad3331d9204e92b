import type { Moment } from 'moment-timezone';
import { useEffect, useState } from 'react';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import type { Ticket } from '../../travel/trips/olderTicket';
import { getActiveTicketsFromCache } from '../../travel/trips/on-this-phone/ticketsTable';
import { readAllValidationDataFromDatabase } from '../../travel/trips/on-this-phone/validationDataTable';
import type { ValidationData } from '../../travel/trips/ValidationData';

/** The tickets in the database when the screen opened. */
export function useTicketsOnThisPhone() {
  const [tickets, setTickets] = useState<Ticket[]>([]);
  const [fetchedAt, setFetchedAt] = useState<Moment | null>(null);
  const [validationData, setValidationData] = useState<ValidationData[]>([]);
  useEffect(() => {
    const read = async () => {
      const cached = await getActiveTicketsFromCache().catch(doNothingAndReturnUndefined);
      setTickets(cached?.tickets ?? []);
      setFetchedAt(cached?.fetchedAt ?? null);
      setValidationData((await readAllValidationDataFromDatabase().catch(doNothingAndReturnUndefined)) ?? []);
    };
    read();
  }, []);
  return { tickets, fetchedAt, validationData };
}
