/*
 * Gives three kinds of haptic signal: light and heavy impacts, and the notification for success.
 */
import * as Haptics from 'expo-haptics';

export const vibrateLightly = () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light);
export const vibrateForSuccess = () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success);
export const vibrateHeavily = () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy);
