export { useControllableState } from '@/kit/useControllableState';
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
export { addWithConfig, type Configurable, withConfig } from './config/withConfig';
export { useCachedFonts } from './hooks/useCachedFonts';
export { useClipboard } from './hooks/useClipboard';
export { useHandledAccessibilityActions } from './hooks/useHandledAccessibilityActions';
export { BrandLogo } from './icons/BrandLogo';
export { getIconNames } from './icons/getIconNames';
export { Icon, type IconProps } from './icons/Icon';
export * from './icons/svg';
export { useBreakpointValue, useLookProps, useStyleProps, useTheme, useToken } from './kit';
export { PortalRenderer } from './PortalRenderer';
export { theme } from './theme/theme';
export { primitive } from './theme/tokens/colorPrimitives';
export { designTokens } from './theme/tokens/designTokens';
export { UclProvider } from './UclProvider';
export { uclContext } from './uclContext';
