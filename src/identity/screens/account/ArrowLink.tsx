import type { ReactNode } from 'react';
import LinkBase, { type LinkBaseProps } from '@/ui/links/LinkBase';
import { HStack } from '@/universal-components';
import { RowArrow, RowContent, RowLabel, row } from './rowParts';

interface ArrowLinkProps extends LinkBaseProps {
  /** Shown just before the arrow. */
  labelEnd?: ReactNode;
}

/** A row of a menu that leads somewhere. */
export const ArrowLink = ({ children, labelEnd, ...props }: ArrowLinkProps) => (
  <LinkBase {...row} {...props}>
    <RowContent>
      <RowLabel>{children}</RowLabel>
      <HStack alignItems="center" space="2">
        {labelEnd}
        <RowArrow />
      </HStack>
    </RowContent>
  </LinkBase>
);
