/** The programme's logo, at every breakpoint. */
export const theme = { variant: 'VqLogoPrimary', reversedColor: true, height: 'full' } as const;
