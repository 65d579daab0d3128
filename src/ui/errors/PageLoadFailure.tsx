import { StyleSheet } from 'react-native';
import { Box } from '@/universal-components';
import { LoadFailure } from '../empty-state/LoadFailure';
import Styles from '../legacy-styles/styles';

/** Covers the web view whose page couldn't be loaded. */
export const PageLoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box style={StyleSheet.absoluteFill} justifyContent="center" p="4" bg={Styles.color.background}>
    <LoadFailure messageId="pageLoadFailed" onRetry={onRetry} />
  </Box>
);
