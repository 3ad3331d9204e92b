/*
 * Merges the styles of several rules, part by part, into one set for a given state. The outer
 * function takes just type arguments, so that State and Part are named once and the rules'
 * parameters are inferred.
 */
import type { StyleProps } from './styleProps';

type StyleSet<Part extends string> = { [Name in Part]?: StyleProps };
type Rule<State, Part extends string> = (state: State) => StyleSet<Part> | undefined;

/**
 * For components whose style depends on variant, size or state. Later rules override earlier ones, property by
 * property.
 */
export function createStyleHelpers<State extends object, Part extends string>() {
  const createStyleConfig = (rule: Rule<State, Part>) => rule;

  const createGetStyles =
    (...configs: Rule<State, Part>[]) =>
    (state: State): StyleSet<Part> => {
      const merged: Record<string, Record<string, unknown>> = {};
      for (const getStyleSet of configs) {
        for (const [part, style] of Object.entries(getStyleSet(state) ?? {})) {
          // An undefined value must not erase an earlier one: margin 1 followed by margin
          // undefined stays 1. Zero does override.
          const known = Object.entries(style ?? {}).filter(([, value]) => value !== undefined);
          merged[part] = { ...merged[part], ...Object.fromEntries(known) };
        }
      }
      return merged as StyleSet<Part>;
    };

  return { createStyleConfig, createGetStyles };
}
