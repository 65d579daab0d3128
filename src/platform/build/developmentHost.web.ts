/** The web build runs on the developer's own machine. */
export const getDevelopmentHost = (): string | undefined => undefined;
