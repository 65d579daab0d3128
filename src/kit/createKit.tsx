/*
 * Assembles a complete kit from a theme. The theme becomes a core, the core becomes the basic
 * parts, and the larger components are bound to those parts so that callers needn't pass `kit`
 * themselves. Related pieces hang on their main component as properties, as in `Modal.Content`.
 * Nothing is kept at module level here, so two calls give two kits whose components draw with
 * their own parts.
 */
import type { JSX } from 'react';
import { StatusBar } from 'react-native';
import { bindKit } from './bindKit';
import { Alert, AlertIcon } from './components/Alert';
import { AspectRatio } from './components/AspectRatio';
import { Avatar } from './components/Avatar';
import { Button } from './components/Button';
import { Checkbox, CheckboxGroup } from './components/form/Checkbox';
import { FormControl, FormControlErrorMessage, FormControlLabel } from './components/form/FormControl';
import { Input, TextArea } from './components/form/Input';
import { Radio, RadioGroup } from './components/form/Radio';
import { Select, SelectItem } from './components/form/Select';
import { Switch } from './components/form/Switch';
import { Hidden } from './components/Hidden';
import { Icon } from './components/Icon';
import { IconButton } from './components/IconButton';
import { Image } from './components/Image';
import { Link } from './components/Link';
import {
  FlatList,
  type FlatListProps,
  ScrollView,
  SectionList,
  type SectionListProps,
} from './components/lists';
import { Actionsheet, ActionsheetContent, ActionsheetItem } from './components/overlays/Actionsheet';
import {
  AlertDialog,
  AlertDialogContent,
  Modal,
  ModalBody,
  ModalCloseButton,
  ModalContent,
} from './components/overlays/Modal';
import { Popover, PopoverArrow, PopoverContent } from './components/overlays/Popover';
import { Skeleton, SkeletonText } from './components/Skeleton';
import { Spinner } from './components/Spinner';
import { ZStack } from './components/ZStack';
import { createCore } from './kitCore';
import { createParts } from './parts';
import { createProvider } from './provider';
import type { Theme } from './theme/theme';
import { ToastOutlet } from './toasts/ToastOutlet';
import { createToast } from './toasts/toast';

/** Makes a set of components and hooks with a theme of their own. Call it once for each set, at module level. */
export function createKit<T extends Theme>(defaultTheme: T) {
  // Has to come first: the parts and the provider are made from this same core. A provider made
  // from another core would not reach these components.
  const core = createCore(defaultTheme);
  // The `kit` that the bound components receive. They draw their frames with it, such as
  // `kit.SwitchFrame` in the switch.
  const parts = createParts(core);
  // Bound once and shared by Modal, AlertDialog and Popover, so `Modal.Body` and `Popover.Body`
  // are the same component. That works because all three draw an Overlay, and the close button
  // closes whichever one is around it.
  const modalParts = {
    Header: parts.ModalHeader,
    Body: bindKit(parts, ModalBody),
    Footer: parts.ModalFooter,
    CloseButton: bindKit(parts, ModalCloseButton),
  };
  // Later entries win, so a component named below replaces a part or core entry of the same name.
  // The casts on FlatList and SectionList bring back the type parameters that binding loses, so
  // that `renderItem` knows the type of the items; they change nothing at run time. SelectItem,
  // StatusBar and ToastOutlet are passed on as they are, without being bound to the parts.
  return {
    ...parts,
    ...core,
    KitProvider: createProvider(core),
    Button: Object.assign(bindKit(parts, Button), { Group: parts.HStack }),
    Icon: bindKit(parts, Icon),
    IconButton: bindKit(parts, IconButton),
    ZStack: bindKit(parts, ZStack),
    AspectRatio: bindKit(parts, AspectRatio),
    Hidden: bindKit(parts, Hidden),
    ScrollView: bindKit(parts, ScrollView),
    FlatList: bindKit(parts, FlatList) as <Item>(props: FlatListProps<Item>) => JSX.Element,
    SectionList: bindKit(parts, SectionList) as <Item, Section>(
      props: SectionListProps<Item, Section>,
    ) => JSX.Element,
    StatusBar,
    Image: bindKit(parts, Image),
    Avatar: bindKit(parts, Avatar),
    Link: bindKit(parts, Link),
    Alert: Object.assign(bindKit(parts, Alert), { Icon: bindKit(parts, AlertIcon) }),
    Skeleton: Object.assign(bindKit(parts, Skeleton), { Text: bindKit(parts, SkeletonText) }),
    FormControl: Object.assign(bindKit(parts, FormControl), {
      Label: bindKit(parts, FormControlLabel),
      HelperText: parts.FormControlHelperText,
      ErrorMessage: bindKit(parts, FormControlErrorMessage),
    }),
    Input: bindKit(parts, Input),
    TextArea: bindKit(parts, TextArea),
    Checkbox: Object.assign(bindKit(parts, Checkbox), { Group: bindKit(parts, CheckboxGroup) }),
    Radio: Object.assign(bindKit(parts, Radio), { Group: bindKit(parts, RadioGroup) }),
    Select: Object.assign(bindKit(parts, Select), { Item: SelectItem }),
    Modal: Object.assign(bindKit(parts, Modal), { ...modalParts, Content: bindKit(parts, ModalContent) }),
    AlertDialog: Object.assign(bindKit(parts, AlertDialog), {
      ...modalParts,
      Content: bindKit(parts, AlertDialogContent),
    }),
    Popover: Object.assign(bindKit(parts, Popover), {
      ...modalParts,
      Content: bindKit(parts, PopoverContent),
      Arrow: bindKit(parts, PopoverArrow),
    }),
    Actionsheet: Object.assign(bindKit(parts, Actionsheet), {
      Content: bindKit(parts, ActionsheetContent),
      Item: bindKit(parts, ActionsheetItem),
    }),
    useToast: createToast(parts),
    ToastOutlet,
    Spinner: bindKit(parts, Spinner),
    Switch: bindKit(parts, Switch),
  };
}
