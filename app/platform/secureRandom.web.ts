// Browsers have globalThis.crypto.
export {};
