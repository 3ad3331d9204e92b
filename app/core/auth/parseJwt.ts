export type JwtClaims = Record<string, unknown>;

/** Returns a token's claims, or undefined when they can't be read. Only the backend checks the signature. */
export function parseJwt(token: string): JwtClaims | undefined {
  try {
    const payload = token.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/');
    if (!payload) return undefined;
    const bytes = Array.from(atob(payload), (letter) => `%${letter.charCodeAt(0).toString(16).padStart(2, '0')}`);
    return JSON.parse(decodeURIComponent(bytes.join('')));
  } catch {
    return undefined;
  }
}
