/*
 * Draws the dollar sign that amount fields place beside their text.
 */
import { Text } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';

export const DollarSign = () => <Text testID={getTestID('dollarSign')}>$</Text>;
