/*
 * Draws a small round badge over the top right corner of its parent, with the caller's children
 * centred on a background picture. The caller decides when to stretch it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseColour } from '../../../layout/colours';
import { scaled } from '../../../layout/sizes';
import { GameImage } from '../../atoms/GameImage';
import { font } from '../../atoms/ResponsiveText';

/**
 * Shared by the code that puts a number in the badge, so that a still count and a rolling one look
 * alike.
 */
export const badgeText = { ...font('MuseoSans900', 'h4'), textAlign: 'center' } as const;

/** On the top right corner of an icon. It is stretched for two digits. */
export const CountBadge = ({ isStretched, children }: PropsWithChildren<{ isStretched: boolean }>) => (
  <View style={[styles.badge, isStretched && styles.stretched]}>
    <GameImage name={isStretched ? 'BadgeIconPill' : 'BadgeIcon'} resizeMode="cover" style={styles.ground} />
    {children}
  </View>
);

/**
 * The radius is half the height, so the badge is a circle at a width of 30 and a pill at 35. The
 * ground is absolute and takes no room, which leaves the children centred.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1000,
    width: scaled(30),
    height: scaled(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaled(15),
    borderWidth: scaled(2),
    borderColor: BaseColour.FRESH_WHITE,
    overflow: 'hidden',
  },
  stretched: { width: scaled(35) },
  ground: { position: 'absolute', width: '100%', height: '100%' },
});
