/*
 * Samples of badges, alone and laid on icons. The small one is shown without content; the others
 * carry numbers of one to three digits to show how the width follows.
 */
import { Icons } from '../../src/components/icons/icons';
import { Badge } from '../../src/components/primitives/badge/Badge';
import { Box } from '../../src/components/primitives/layout/Box';
import { Example } from '../Example';

/**
 * Negative offsets let the medium badge hang over the cart's corner, positive ones keep the small
 * dot inside the bell.
 */
export const BadgeExamples = () => (
  <>
    <Example title="small, medium, large" isRow>
      <Badge size="small" />
      <Badge size="medium">{7}</Badge>
      <Badge size="medium">{12}</Badge>
      <Badge size="large">{7}</Badge>
      <Badge size="large">{128}</Badge>
    </Example>
    <Example title="On an icon" isRow>
      <Box>
        <Icons.Cart />
        <Badge size="medium" position="absolute" top={-5} right={-6}>
          {3}
        </Badge>
      </Box>
      <Box>
        <Icons.Notification />
        <Badge size="small" position="absolute" top={1} right={3} />
      </Box>
    </Example>
  </>
);
