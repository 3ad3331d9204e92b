// Import this first, and files of the app after it with `await import()`. Node then resolves their imports, which have
// no file extensions.
import { registerHooks } from 'node:module';

registerHooks({
  resolve: (specifier, context, next) =>
    next(specifier.startsWith('.') && !specifier.endsWith('.ts') ? `${specifier}.ts` : specifier, context),
});
