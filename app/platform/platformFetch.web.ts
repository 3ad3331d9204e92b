/** The browser's HTTP client; a transport failure is worded as on a phone, since retries depend on the wording. */
export async function platformFetch(url: string, init?: RequestInit): Promise<Response> {
  try {
    return await fetch(url, init);
  } catch (error) {
    throw error instanceof TypeError ? new TypeError('Network request failed') : error;
  }
}
