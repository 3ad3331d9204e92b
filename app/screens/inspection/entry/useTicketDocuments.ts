import { useEffect } from 'react';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { ticketFiles } from '../../../platform/userFiles';
import { isContractType, isTicketType } from '../../../travel/trips/itemKinds';
import { isValidationOnThisPhone } from '../../../travel/trips/ticketsOnThisPhone';
import { loadTicketDocument } from '../code/ticketDocument';
import type { InspectableItem } from './getValidTickets';

/** Tickets without a code have only a PDF. */
const getDocuments = (item: InspectableItem): [ticketId: string, url: string][] =>
  isTicketType(item) || isContractType(item)
    ? []
    : (item.validations ?? [])
        .filter((validation) => isValidationOnThisPhone(validation) && !validation.validationFetchInfo)
        .flatMap(({ ticketId, pdfUrl }) => (pdfUrl ? [[ticketId, pdfUrl]] : []));

/** Downloads the PDFs of these tickets early, before the traveller may lose the network. */
export function useTicketDocuments(items: InspectableItem[]): void {
  const hasInternet = useHasInternet();
  // A text, so that another list with the same documents doesn't load them again.
  const documents = JSON.stringify(items.flatMap(getDocuments));
  useEffect(() => {
    if (!hasInternet) return;
    const request = new AbortController();
    for (const [ticketId, url] of JSON.parse(documents) as ReturnType<typeof getDocuments>) {
      loadTicketDocument(ticketId, url, request.signal).then(ticketFiles.release, doNothingAndReturnUndefined);
    }
    return () => request.abort();
  }, [documents, hasInternet]);
}
