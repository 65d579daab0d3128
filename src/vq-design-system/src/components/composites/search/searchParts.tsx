import { useIntl } from 'react-intl';
import { Icons } from '../../icons/icons';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Spinner } from '../../primitives/spinner/Spinner';

/** Stands before the text: a magnifying glass, or a spinner while the search is on its way. */
export const SearchMark = ({ isLoading, testID }: { isLoading: boolean; testID?: string }) =>
  isLoading ? (
    <Spinner spinnerState="loading" width={24} loadingColor="secondary_3" testID={testID} />
  ) : (
    <Icons.Search />
  );

export const ClearButton = (props: { onPress?: () => void; tabIndex?: 0 | -1 }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={useIntl().formatMessage({ id: 'clearSearchField' })}
    {...props}
  >
    <Icons.Remove />
  </Pressable>
);
