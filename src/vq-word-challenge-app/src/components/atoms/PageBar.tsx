/*
 * Lays out a page's header bar with a left, a center and a right place, which the caller fills. A
 * place without content still draws its container.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { PageStyles, BarContainerStyles as styles } from '../../layout/pageStyles';

/**
 * PageBar takes only the style from here; onExitGamePress is not handled in it.
 */
export interface BarProps extends Pick<ViewProps, 'style'> {
  onExitGamePress?: () => void;
}

export const PageBar = ({
  left,
  center,
  right,
  style,
}: Pick<BarProps, 'style'> & Partial<Record<'left' | 'center' | 'right', ReactNode>>) => (
  <View style={PageStyles.headerContainer}>
    <View style={[styles.container, style]}>
      <View style={styles.leftContainer}>{left}</View>
      <View style={styles.centerContainer}>{center}</View>
      <View style={styles.rightContainer}>
        <View style={styles.rightContainerButtonsContainer}>{right}</View>
      </View>
    </View>
  </View>
);
