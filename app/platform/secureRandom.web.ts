// Not needed: browsers have globalThis.crypto.
export {};
