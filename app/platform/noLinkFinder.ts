/**
 * Replaces the package that finds addresses in plain texts, so that only marked links are links. The parser creates an
 * instance but never uses it.
 */
export class LinkifyIt {}
