/** Made available by secureRandom before anything else runs. */
declare const crypto: { getRandomValues(bytes: Uint8Array): Uint8Array };

/** Offered by the script engine of phones, but not by its types. */
declare function atob(text: string): string;
declare function btoa(text: string): string;
