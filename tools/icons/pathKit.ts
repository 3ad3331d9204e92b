/*
 * Loads the WebAssembly build of PathKit once, when the module is first imported, and describes
 * the part of its interface used for joining, cutting and stroking paths. Importing modules wait
 * until it is ready.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** The kind (0 move, 1 line, 2 quadratic, 3 conic, 4 cubic, 5 close), then the coordinates and a conic's weight. */
export type Command = number[];

export interface SkPath {
  copy(): SkPath;
  /**
   * Takes the nine numbers of a 3 by 3 matrix row by row, with the shifts in third and sixth
   * place.
   */
  transform(...matrix: number[]): SkPath;
  /**
   * Null means that the operation failed, so callers need a fallback.
   */
  op(other: SkPath, kind: unknown): SkPath | null;
  stroke(options: { width: number; cap: unknown; join: unknown; miter_limit: number }): SkPath;
  simplify(): SkPath | null;
  toCmds(): Command[];
  setFillType(type: unknown): void;
  moveTo(...point: number[]): SkPath;
  lineTo(...point: number[]): SkPath;
  quadTo(...points: number[]): SkPath;
  conicTo(...points: number[]): SkPath;
  cubicTo(...points: number[]): SkPath;
  close(): SkPath;
}

interface PathKit {
  SkPath: { new (): SkPath; [Symbol.hasInstance](value: unknown): boolean };
  FromSVGString(data: string): SkPath;
  FillType: Record<'WINDING' | 'EVENODD', unknown>;
  PathOp: Record<'UNION' | 'DIFFERENCE' | 'INTERSECT', unknown>;
  StrokeCap: Record<'ROUND' | 'BUTT' | 'SQUARE', unknown>;
  StrokeJoin: Record<'ROUND' | 'MITER' | 'BEVEL', unknown>;
}

/**
 * ES modules have no `require` of their own.
 */
const require = createRequire(import.meta.url);
const wasmBinary = readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm'));

/** Joins, cuts and strokes paths. */
export const pathKit: PathKit = await require('pathkit-wasm/bin/pathkit.js')({ wasmBinary });
