/** The platform's HTTP client. */
export const platformFetch = (url: string, init?: RequestInit): Promise<Response> => fetch(url, init);
