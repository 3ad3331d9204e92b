/** Defined by `secureRandom`, which runs before everything else. */
declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

/** Available on phones, but missing in the types. */
declare function atob(text: string): string;
declare function btoa(text: string): string;
