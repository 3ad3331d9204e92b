/** In place of the package that finds addresses in texts: only what is marked as a link is one. The parser makes one, but never asks it. */
export class LinkifyIt {}
