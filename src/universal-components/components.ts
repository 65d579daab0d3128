import { CloseButton } from './alert-dialog/CloseButton';
import { addWithConfig, withConfig } from './config/withConfig';
import { kit } from './kit';

// The kit's components, each of which can make variants of itself.

export const Actionsheet = addWithConfig(kit.Actionsheet);
export const Alert = addWithConfig(kit.Alert);
export const AspectRatio = addWithConfig(kit.AspectRatio);
export const Box = addWithConfig(kit.Box);
export const Center = addWithConfig(kit.Center);
export const Container = addWithConfig(kit.Container);
export const Divider = addWithConfig(kit.Divider);
export const FlatList = addWithConfig(kit.FlatList);
export const Flex = addWithConfig(kit.Flex);
export const Hidden = addWithConfig(kit.Hidden);
export const HStack = addWithConfig(kit.HStack);
export const Image = addWithConfig(kit.Image);
export const KeyboardAvoidingView = addWithConfig(kit.KeyboardAvoidingView);
export const Link = addWithConfig(kit.Link);
export const NbModal = Object.assign(addWithConfig(kit.Modal), { CloseButton });
export const Pressable = addWithConfig(kit.Pressable);
export const SectionList = addWithConfig(kit.SectionList);
export const Spacer = addWithConfig(kit.Spacer);
export const Stack = addWithConfig(kit.Stack);
export const StatusBar = withConfig(kit.StatusBar, {});
export const View = addWithConfig(kit.View);
export const VStack = addWithConfig(kit.VStack);
export const ZStack = addWithConfig(kit.ZStack);

export const FormControl = Object.assign(addWithConfig(kit.FormControl), {
  Label: addWithConfig(kit.FormControl.Label),
  HelperText: addWithConfig(kit.FormControl.HelperText),
  ErrorMessage: addWithConfig(kit.FormControl.ErrorMessage),
});

export const NbPopover = Object.assign(addWithConfig(kit.Popover), {
  Arrow: addWithConfig(kit.Popover.Arrow),
  Body: addWithConfig(kit.Popover.Body),
  Content: addWithConfig(kit.Popover.Content),
  CloseButton,
  Header: addWithConfig(kit.Popover.Header),
});

export const Skeleton = Object.assign(addWithConfig(kit.Skeleton), {
  Text: addWithConfig(kit.Skeleton.Text),
});

export const ScrollView = withConfig(kit.ScrollView, { showsVerticalScrollIndicator: false });

export const Text = addWithConfig(kit.Text);

/** A heading inside the content: of level 1, unless its variant says otherwise. */
export const Header = withConfig(kit.Text, { variant: 'headerOne' });
