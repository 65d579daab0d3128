export const snapStyles = (startPadding: number) => ({
  strip: { scrollSnapType: 'x mandatory', scrollPaddingLeft: startPadding },
  slide: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
});

export const repeatProps = {
  'aria-hidden': true,
  // Takes the repeated slide's controls out of the tab order.
  ref(element: HTMLElement | null) {
    for (const control of element?.querySelectorAll<HTMLElement>('[tabindex]') ?? []) control.tabIndex = -1;
  },
};
