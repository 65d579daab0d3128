/*
 * Builds the cart's own stack of pages, from the cart itself through extras, payment and store
 * confirmation to the card forms, all inside one CartProvider. Pages that handle payment, cards or
 * confirmation are wrapped in a sign-in guard that names the cart page as the place to return to.
 * A thin wrapper around most pages adds the header and title. Callers outside the stack arrive
 * through CartEntrance, which replaces itself with the stack opened on the right page.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, type PropsWithChildren, Suspense, useEffect } from 'react';
import { announceToast } from '@/core/events/toastChannel';
import { ROUTES, routes } from '@/core/navigation/routes';
import { withAuthRequired } from '@/identity/guards/AuthRequired';
import { LoadPrepaidCardModalContainer, Transfer } from '@/payments/screenTable';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import { Box } from '@/vq-design-system/src';
import { CartProvider } from '../CartProvider';
import { CartOrderPayment } from '../checkout/CartOrderPayment';
import { StoreConfirmationModal } from '../checkout/StoreConfirmationModal';
import { CartScreen } from './CartScreen';
import { Cart as CartPage } from './cart-page/Cart';

const Stack = createNativeStackNavigator();

const { MAIN, ADD_EXTRAS, PAYMENT } = ROUTES.CART;

type ScreenProps = Pick<ComponentProps<typeof CartScreen>, 'navigation'>;

/**
 * Loaded only when first rendered, so each needs a Suspense boundary above it; CartScreen and the
 * navigator's screenLayout both supply one.
 */
const AddExtrasModal = lazyScreen(() => import('./add-extras/AddExtrasModal'), 'AddExtrasModal');
const AddPaymentMethodModal = lazyScreen(
  () => import('@/payments/components/card-form/AddPaymentMethodModal'),
  'AddPaymentMethodModal',
);

/**
 * Success is announced as a toast, and this wrapper does not navigate: the guest stays on the form
 * unless the modal itself leaves it.
 */
const AddCardForm = () => (
  <KeyboardAwareScrollView>
    <AddPaymentMethodModal
      onCardAdded={() => announceToast({ variant: 'success', messageId: 'paymentMethodSaved' })}
    />
  </KeyboardAwareScrollView>
);

// The session may end elsewhere while the guest pays. That empties the cart, so there is nothing to come back to here.
const GuardedPayment = withAuthRequired(CartOrderPayment, routes.cartMain);
/**
 * The guards are created once at module level. Creating them during a render would give a new
 * component type each time and remount the page, losing its state.
 */
const GuardedConfirmation = withAuthRequired(StoreConfirmationModal, routes.cartMain);
const GuardedCardForm = withAuthRequired(AddCardForm, routes.cartMain);
const GuardedTransfer = withAuthRequired(Transfer, routes.cartMain);
const GuardedCardLoad = withAuthRequired(LoadPrepaidCardModalContainer, routes.cartMain);

/**
 * Covers the two screens registered without CartScreen, transfer and card load, while anything
 * lazy in them is loading.
 */
const screenLayout = ({ children }: PropsWithChildren) => <Suspense>{children}</Suspense>;

const Main = ({ navigation }: ScreenProps) => (
  <CartScreen Component={CartPage} navigation={navigation} titleId="cart" />
);
const Extras = ({ navigation }: ScreenProps) => (
  <CartScreen Component={AddExtrasModal} navigation={navigation} titleId="addExtras" />
);
/**
 * The guard sits inside CartScreen, so the header and title stay in place whatever the guard
 * shows.
 */
const OrderPayment = ({ navigation }: ScreenProps) => (
  <CartScreen Component={GuardedPayment} navigation={navigation} titleId="payment" />
);
const StoreConfirmation = ({ navigation }: ScreenProps) => (
  <CartScreen Component={GuardedConfirmation} navigation={navigation} titleId="restaurant" />
);
const AddCard = ({ navigation }: ScreenProps) => (
  <CartScreen Component={GuardedCardForm} navigation={navigation} titleId="payment" />
);

/** Everything from looking over the order to placing it. The cart is priced for as long as this stack is shown. */
export function Cart() {
  // The provider lies outside the navigator, so the pages share one cart context and moving
  // between them does not start it anew.
  return (
    <CartProvider>
      <Box bg="surface_2" flex={1}>
        <Stack.Navigator
          initialRouteName={MAIN}
          screenLayout={screenLayout}
          screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
        >
          <Stack.Screen component={Main} name={MAIN} />
          <Stack.Screen component={Extras} name={ADD_EXTRAS} />
          <Stack.Screen component={OrderPayment} name={PAYMENT.ROOT} />
          <Stack.Screen component={StoreConfirmation} name={PAYMENT.STORE_CONFIRMATION} />
          <Stack.Screen component={GuardedTransfer} name={PAYMENT.TRANSFER} />
          <Stack.Screen component={AddCard} name={PAYMENT.ADD_CARD} />
          <Stack.Screen component={GuardedCardLoad} name={PAYMENT.LOAD_PREPAID_CARD} />
        </Stack.Navigator>
      </Box>
    </CartProvider>
  );
}

/** Opens the stack for a caller outside it. Nobody comes to the payment page without passing the cart. */
export function CartEntrance() {
  const navigation = useNavigation();
  // Several outer routes share this component, and the route's name is the only thing that tells
  // them apart.
  const { name } = useRoute();
  useEffect(() => {
    // For extras, "initial: false" makes the stack place its first page, the cart, underneath, so
    // going back has somewhere to land. Any other name, the payment routes included, leads to the
    // cart page, and "pop" returns to one already in the stack instead of adding a second.
    const params = name === ADD_EXTRAS ? { screen: ADD_EXTRAS, initial: false } : { screen: MAIN, pop: true };
    // popTo goes back to a cart that is already open, or else puts a new one in place of this
    // screen. Either way the empty entrance does not stay in the history.
    navigation.dispatch(StackActions.popTo(ROUTES.CART.ROOT, params));
  }, [navigation, name]);
  return null;
}
