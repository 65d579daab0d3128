export { useBottomSheetInternal } from '@gorhom/bottom-sheet';
export { Accordion } from './components/composites/accordion/Accordion';
export { Alert } from './components/composites/alert/Alert';
export { Carousel } from './components/composites/carousel/Carousel';
export { Chip } from './components/composites/chip/Chip';
export { Dropdown } from './components/composites/dropdown/Dropdown';
export { SearchableDropdown } from './components/composites/dropdown/SearchableDropdown';
export { Header } from './components/composites/header/Header';
export { IconTile } from './components/composites/icon-tile/IconTile';
export { List } from './components/composites/list/List';
export { MediaCard } from './components/composites/media-card/MediaCard';
export { PaginationDots } from './components/composites/pagination-dots/PaginationDots';
export { Pill } from './components/composites/pill/Pill';
export { QuickAction } from './components/composites/quick-action/QuickAction';
export { QuickAdd } from './components/composites/quick-add/QuickAdd';
export { Radio } from './components/composites/radio/Radio';
export { RadioSelect } from './components/composites/radio-select/RadioSelect';
export { Search } from './components/composites/search/Search';
export { DropdownSheetContext } from './components/composites/sheet/dropdownSheetContext';
export { Sheet } from './components/composites/sheet/Sheet';
export { SheetList } from './components/composites/sheet-list/SheetList';
export { Switch } from './components/composites/switch/Switch';
export { Tabs } from './components/composites/tabs/Tabs';
export { TextArea } from './components/composites/text-area/TextArea';
export { TextCounter } from './components/composites/text-area/TextCounter';
export { useToast } from './components/composites/toast/useToast';
export { Validation } from './components/composites/validation/Validation';
export { Verification } from './components/composites/verification/Verification';
export { Widget } from './components/composites/widget/Widget';
export { Icons } from './components/icons/icons';
export { Illustrations } from './components/illustrations/illustrations';
export { Checkbox } from './components/inputs/Checkbox';
export { SheetTextArea } from './components/inputs/SheetTextArea';
export { SheetTextInput } from './components/inputs/SheetTextInput';
export { TextInput } from './components/inputs/TextInput';
export { SvgAssets } from './components/logos/svgAssets';
export { PaymentIcons } from './components/payment-icons/paymentIcons';
export { PictorialIcons } from './components/pictorial-icons/pictorialIcons';
export { Avatar } from './components/primitives/avatar/Avatar';
export { AvatarGroup } from './components/primitives/avatar/AvatarGroup';
export { Badge } from './components/primitives/badge/Badge';
export { Button } from './components/primitives/button/Button';
export { Card } from './components/primitives/card/Card';
export { Image } from './components/primitives/image/Image';
export { AnimatedScrollView, AnimatedView } from './components/primitives/layout/animated';
export { Box } from './components/primitives/layout/Box';
export {
  Column,
  HStack,
  Row,
  ScrollView,
  View,
  VStack,
} from './components/primitives/layout/layout';
export { Pressable } from './components/primitives/pressable/Pressable';
export { ProgressCircle } from './components/primitives/progress-circle/ProgressCircle';
export { Spinner } from './components/primitives/spinner/Spinner';
export { Text } from './components/primitives/text/Text';
export { useTheme } from './kit';
export { useIsSkeletonLoading } from './skeleton/skeletonContext';
export { useSkeleton } from './skeleton/useSkeleton';
export { darkTheme } from './theme/darkTheme';
export { useBlurredStyles, useFocusStyles } from './theme/focusStyles';
export { lightTheme } from './theme/lightTheme';
export { colors, spaces } from './theme/themeConfig';
export { useVqdsFonts } from './theme/useVqdsFonts';
export { VqdProvider } from './VqdProvider';
