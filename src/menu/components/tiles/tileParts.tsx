/*
 * Sizes and small building blocks that menu tiles and lists share.
 */
import LinkBase from '@/ui/links/LinkBase';
import { Box } from '@/vq-design-system/src';

export const TILE_HEIGHT = { base: 80, md: 320 };
export const TILE_PICTURE_SIZE = { base: 70, md: 240 };
/**
 * Wider than the picture, which is centred in it: 104 against 70 leaves 17 on each side, and 288
 * against 240 leaves 24.
 */
export const PICTURE_BOX_WIDTH = { base: 104, md: 288 };

export const Separator = () => <Box height={1} bg="secondary_5" />;

export const TileLink = LinkBase.withConfig({ _pressed: { opacity: 0.6 } });

/** Between two orders of a list. */
export const OrderGap = () => <Box height={8} bg="surface_1" />;
