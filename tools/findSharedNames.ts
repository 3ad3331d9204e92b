/** Matches exported declarations. Lazy screens are left out: they are exported under the name of the screen itself. */
const DECLARED =
  /^export (?:async |abstract )?(?:function\*?|const|let|class|interface|type) (\w+)\b(?! = (?:lazyScreen|lazyPart|withRequiredLogin)\()/gm;

/** Names that may have several meanings, and what distinguishes them. This includes the decoders of the same name. */
export const SHARED_NAMES: Record<string, string> = {
  Authority: 'who runs a line; the region of a Stepfare period',
  ContactInformationScreen: 'one for each way of buying a journey',
  DiscountType: 'those of prices and orders; those that the discount service knows',
  Dots: 'the pages of a carousel; the hidden digits of a card',
  Duration: 'days, hours and minutes of a journey; how long a season ticket is valid',
  ExternalReference: 'of a stop on a leg it has a code, of a chosen place an id',
  JourneyType: 'single or round trip; zones or stations of an older ticket',
  Loading: 'the state of a request; the picture of a payment under way',
  MessageType: 'of the travel planner; of a leg with reserved seats',
  ModalCloseButton: 'of a modal; of the header with a text',
  PersonnelTicketScreen: 'one for each way of buying a journey',
  PriceDetailsModal: 'of a journey; of a season ticket',
  Status: 'of an order; of the screen where a seat is chosen',
  StopPlace: 'a stop on a leg; a place that can be chosen',
  TaxiTrip: 'the record; its card among the tickets',
  ToggleColorTheme: 'of the toggle; of the one with two tabs',
  clearUserStateFromAsyncStorage: 'who was signed in; settings of the home screen; what was asked or shown once',
  createElmAppParams: 'for seats of a journey; for those of a season ticket',
  createSections: 'found journeys by day; other departures by day; days by week',
  emptyTicketResponseDatabase: 'one for each table of tickets on this phone',
  endpoints: 'one for each service',
  getAccessibilityLabel: 'of a departure on a board; of a saved place; of a stop on a leg',
  getErrorMessage: 'of a claim; of a ticket that is fetched with a code',
  getIllustration: 'a saved place on the home screen; the same in the list of places',
  getModalityText: 'of a leg that is bought; of a mode',
  getMode: 'of a departure on a board; of what a ticket is valid on',
  getOrder: 'as received; decoded, for tickets of a period',
  getPassengerDescription: 'of a saved traveller; of all that travel on a ticket',
  getValidityText: 'in the list of tickets; on the home screen',
  hasError: 'what a screen has loaded; an answer of Vipps',
  hasHiddenPopupForSessionAtom: 'how platforms are marked; a campaign',
  isCancelled: 'a journey; an older ticket',
  isError: 'the state of a request; of an order',
  isExpired: 'a moment; an older ticket',
  isLoading: 'the state of a request; what a screen has loaded; an order; the local operators',
  isSomeLoading: 'states of requests; what a screen has loaded',
  shouldRemovePlaceholder: 'of a flex ticket; of any other',
};

/** Finds names that are declared in several files of one bundle or of the backend. */
export function findSharedNames(texts: Iterable<[file: string, text: string]>): [name: string, files: string[]][] {
  const filesOf = new Map<string, Set<string>>();
  for (const [file, text] of texts) {
    if (file.startsWith('app/testing/')) continue;
    const [house] = file.split('/');
    for (const [, name] of text.matchAll(DECLARED)) {
      const key = `${house} ${name}`;
      filesOf.set(key, (filesOf.get(key) ?? new Set()).add(file));
    }
  }
  return [...filesOf]
    .filter(([, files]) => files.size > 1)
    .map(([key, files]) => [key.split(' ')[1] ?? '', [...files]]);
}

export const isSharedOnPurpose = (name: string) => name.replace(/Decoder$/, '') in SHARED_NAMES;
