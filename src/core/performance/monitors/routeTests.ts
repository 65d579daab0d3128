/**
 * Recognises scan and menu routes by exact spelling; a missing route matches neither.
 */
const scanRoutes = ['/scan', 'scan', '/scan/main'];
const menuRoutes = ['/menu', 'menu', '/menu/main'];

export const isScanRoute = (route = '') => scanRoutes.includes(route);
export const isMenuRoute = (route = '') => menuRoutes.includes(route);
