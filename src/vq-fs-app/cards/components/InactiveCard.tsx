/*
 * Shows the picture of an inactive card, centred and 240 wide, with the height following from
 * `CARD_RATIO`.
 */
import { Box } from '@/vq-design-system/src';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { cardPictures } from '../cardPictures';
import { CardPicture } from './CardPicture';

export const InactiveCard = () => (
  <Box width={240} alignSelf="center">
    <CardPicture source={cardPictures.inactive} alt={getCopy().cardPicture.inactive} />
  </Box>
);
