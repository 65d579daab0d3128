/** Where something lies along the bar. */
export interface Span {
  readonly start: number;
  readonly end: number;
}

/** How far the bar has to be scrolled for a tab to be seen whole; nothing when it is. */
export function findScrollTarget(visible: Span, tab: Span) {
  const isCut = tab.end > visible.end || tab.start < visible.start;
  return isCut ? tab.start : undefined;
}
