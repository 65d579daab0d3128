export { useControllableState } from '@/kit/useControllableState';
export { AlertDialog } from './alert-dialog/AlertDialog';
export { Badge } from './badge/Badge';
export { RewardsBadge } from './badge/RewardsBadge';
export { Button } from './button/Button';
export { withDataDogTracking } from './button/withDataDogTracking';
export { CarouselSkeletonItem } from './carousel/CarouselSkeletonItem';
export { HorizontalCarouselItem } from './carousel/HorizontalCarouselItem';
export { MarketingCarouselItem } from './carousel/MarketingCarouselItem';
export { ResponsiveCarousel as Carousel } from './carousel/ResponsiveCarousel';
export { VerticalCarouselItem } from './carousel/VerticalCarouselItem';
export { Checkbox } from './checkbox/Checkbox';
export { ListItemCheckbox } from './checkbox/ListItemCheckbox';
export { ListItemCheckboxGroup } from './checkbox/ListItemCheckboxGroup';
export {
  Actionsheet,
  Alert,
  AspectRatio,
  Box,
  Center,
  Container,
  Divider,
  FlatList,
  Flex,
  FormControl,
  Header,
  Hidden,
  HStack,
  Image,
  KeyboardAvoidingView,
  Link,
  NbModal,
  NbPopover,
  Pressable,
  ScrollView,
  SectionList,
  Skeleton,
  Spacer,
  Stack,
  StatusBar,
  Text,
  View,
  VStack,
  ZStack,
} from './components';
export { makeNBComponent, makeUclComponent } from './config/makeComponent';
export { addWithConfig, withConfig } from './config/withConfig';
export { FormikCheckbox } from './form/FormikCheckbox';
export { FormikFormControl } from './form/FormikFormControl';
export { FormikInput } from './form/FormikInput';
export { FormikNumberInput } from './form/FormikNumberInput';
export { FormikRadio } from './form/FormikRadio';
export { FormikSelect } from './form/FormikSelect';
export { FormikSwitch } from './form/FormikSwitch';
export { FormikTextArea } from './form/FormikTextArea';
export { FormikToggleButtonGroup } from './form/FormikToggleButtonGroup';
export { FormikResetButton, FormikSubmitButton } from './form/formButtons';
export { useFormikFormControlState, usePropsWithFormikFormControlName } from './form/formControlContexts';
export { useCachedFonts } from './hooks/useCachedFonts';
export { useClipboard } from './hooks/useClipboard';
export { useHandledAccessibilityActions } from './hooks/useHandledAccessibilityActions';
export { BrandLogo } from './icons/BrandLogo';
export { getIconNames } from './icons/getIconNames';
export { Icon, type IconProps } from './icons/Icon';
export * from './icons/svg';
export { registerSVG, svgLibrary } from './icons/svgLibrary';
export { InlineAlert } from './inline-alert/InlineAlert';
export { InputLabel } from './input-label/InputLabel';
export { IconButton } from './inputs/IconButton';
export { Input } from './inputs/Input';
export { NumberInput } from './inputs/NumberInput';
export { Radio } from './inputs/Radio';
export { Select } from './inputs/Select';
export { Switch } from './inputs/Switch';
export { TextArea } from './inputs/TextArea';
export { ToggleButtonGroup, type ToggleButtonOption } from './inputs/ToggleButtonGroup';
export { useBoundedNumberState } from './inputs/useBoundedNumberState';
export { useMeasure0ChWidth } from './inputs/useMeasure0ChWidth';
export { useBreakpointValue, useLookProps, useStyleProps, useTheme, useToken } from './kit';
export { OfferListItem as OffersListItem } from './offer-list-item/OfferListItem';
export { PortalRenderer } from './PortalRenderer';
export { DatePicker } from './pickers/DatePicker';
export { TimePicker } from './pickers/TimePicker';
export { Spinner } from './spinner/Spinner';
export { theme } from './theme/theme';
export { primitive } from './theme/tokens/colorPrimitives';
export { designTokens } from './theme/tokens/designTokens';
export { useToast } from './toast/useToast';
export { UclProvider } from './UclProvider';
export { uclContext } from './uclContext';
export { ValueStepper } from './value-stepper/ValueStepper';
