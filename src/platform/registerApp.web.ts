import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

const WIDEST_PHONE = 520;

/** A frame, since sheets, modals and breakpoints all go by the size of their window. */
function showInPhoneFrame() {
  const frame = Object.assign(document.createElement('iframe'), {
    src: location.href,
    title: document.title,
  });
  frame.style.cssText =
    'width: 390px; height: min(844px, 100vh - 32px); border: 0; border-radius: 24px; box-shadow: 0 4px 32px #0004';
  document.body.style.cssText = 'display: grid; place-items: center; background: #e8e2d9';
  document.body.replaceChildren(frame);
  frame.focus();
}

/** Under the development server, a desktop window shows the app at a phone's size. */
export function registerApp(getRoot: () => ComponentType) {
  if (__DEV__ && window.top === window && innerWidth > WIDEST_PHONE) showInPhoneFrame();
  else registerRootComponent(getRoot());
}
