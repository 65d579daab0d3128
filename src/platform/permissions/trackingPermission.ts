// Only iOS asks the guest. Elsewhere both answer that tracking is granted.
export {
  getTrackingPermissionsAsync as getTrackingPermission,
  requestTrackingPermissionsAsync as requestTrackingPermission,
} from 'expo-tracking-transparency';
