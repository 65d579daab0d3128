// A browser shrinks the window.
export const useKeyboardHeight = () => 0;
