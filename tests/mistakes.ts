/** Mistakes that must stay compile errors. Nothing runs this file: the `types` check reads it. */
import { emitEvent } from '@/core/events/eventBus';
import type { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import type { useNavigation } from '@/core/navigation/useNavigation';
import WebLocalStorage from '@/core/storage/webLocalStorage';

declare const byName: ReturnType<typeof useNavigation>;
declare const byPath: ReturnType<typeof usePathNavigation>;

// @ts-expect-error no such route
byName.navigate('/crat');
// @ts-expect-error no such route
byPath.navigate('/crat');
// @ts-expect-error no such route
byPath.linkTo('/crat');
// @ts-expect-error no such parameter
byPath.navigate(routes.signUp, { state: { emial: 'robin@example.com' } });
// @ts-expect-error the route takes none
byPath.navigate(routes.signOut, { state: { email: 'robin@example.com' } });
// @ts-expect-error no such event
emitEvent('cart_rendr');
// @ts-expect-error no such key
WebLocalStorage.setItem('nope', 1);
