/** The mini-app is built and released with the host, so the two share their version. */
export { getAppVersion } from '@/platform/device/deviceInfo';
