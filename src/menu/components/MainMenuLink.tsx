import { useMatch } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { Box } from '@/universal-components';

/** The back arrow of a page that stands in no navigator, and so has none in its shell. */
export function MainMenuLink({ backToFullMenu }: { backToFullMenu?: boolean }) {
  const { navigate, goBack } = useNavigation();
  if (useMatch(routes.menu)) return null;
  return (
    <Box position={{ base: 'relative', md: 'absolute' }} top={0} left={0}>
      <BackArrowHistory onPress={backToFullMenu ? () => navigate(routes.menu) : goBack} />
    </Box>
  );
}
