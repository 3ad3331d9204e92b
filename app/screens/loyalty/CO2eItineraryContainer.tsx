interface CO2eItineraryContainerProps {
  itinerary: object;
}

/** Shows nothing, as when the emissions of a journey can't be fetched: no service gives them yet. */
export const CO2eItineraryContainer = (_props: CO2eItineraryContainerProps) => null;
