/** In points. The phone's own splash (app.config.ts) and the app's draw the logo alike, so that it doesn't jump. */
export const SPLASH_LOGO_SIZE = 200;
