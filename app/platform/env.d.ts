/** The bundler puts the build's EXPO_PUBLIC_… settings here. */
declare const process: { readonly env: { readonly [name: string]: string | undefined } };
