import { Box } from '../../primitives/layout/Box';

/** The ring of a radio, with its dot while the radio is selected. */
export const RadioButton = ({ isSelected }: { isSelected: boolean }) => (
  <Box
    size={24}
    alignItems="center"
    justifyContent="center"
    borderRadius={100}
    borderWidth={2}
    borderColor={isSelected ? 'primary' : 'secondary'}
  >
    {isSelected && <Box size={14} borderRadius={100} borderWidth={7} borderColor="primary" />}
  </Box>
);
