import type { FlatListProps } from '@/kit/components/lists';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';

/** The space above and below a separator, by the list's variant. */
const SPACING = { noSpacing: '0', compact: '4', comfortable: '4.5' } as const;

interface SeparatorProps {
  variant?: keyof typeof SPACING;
}

const spacingOf = (variant: SeparatorProps['variant']) => variant && SPACING[variant];

export const StandardSeparator = ({ variant }: SeparatorProps) => (
  <Box testID="standard-separator" my={spacingOf(variant)} />
);

export const KeylinesSeparator = ({ variant }: SeparatorProps) => (
  <Box testID="keylines-separator" height={1} backgroundColor="secondary_5" my={spacingOf(variant)} />
);

/** What tells a list how its rows are separated. */
export interface SeparatorChoice extends SeparatorProps {
  /** Draws a thin rule between the rows. */
  keylines?: boolean;
}

export const separatorFor = ({ variant, keylines }: SeparatorChoice) =>
  keylines ? <KeylinesSeparator variant={variant} /> : <StandardSeparator variant={variant} />;

export type ListProps<Item> = Omit<FlatListProps<Item>, 'ItemSeparatorComponent' | 'variant'> &
  SeparatorChoice;

export const List = <Item,>({ variant, keylines, testID = 'list', ...props }: ListProps<Item>) => (
  <kit.FlatList
    testID={testID}
    {...(props as FlatListProps<Item>)}
    ItemSeparatorComponent={separatorFor({ variant, keylines })}
  />
);
