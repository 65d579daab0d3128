import type { ComponentProps, ReactNode } from 'react';
import { Box, Header, Text } from '../components';
import { addWithConfig } from '../config/withConfig';

export type InputLabelProps = ComponentProps<typeof Box> & { header: ReactNode; subHeader: ReactNode };

/** A heading with a line below it, over a group of inputs. */
const PlainInputLabel = ({ header, subHeader, ...props }: InputLabelProps) => (
  <Box marginLeft="2" {...props}>
    <Header variant="headerThree" marginBottom="1">
      {header}
    </Header>
    <Text variant="copyOne">{subHeader}</Text>
  </Box>
);

export const InputLabel = addWithConfig(PlainInputLabel);
