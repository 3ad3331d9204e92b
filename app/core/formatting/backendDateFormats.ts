/** The backend's date-times, in local time. */
export const SERVER_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';
/** What the itinerary service is asked with. The offset tells the two hours apart that have one name in October. */
export const ITINERARY_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ssZ';
