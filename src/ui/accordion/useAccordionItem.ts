import { useRef, useState } from 'react';

/** Gets the new state, and whether it is the first one told. */
export type AccordionListener = (isActive: boolean, isFirstInteraction: boolean) => void;

export function useAccordionItem({ onInteract }: { onInteract?: AccordionListener } = {}) {
  const [isActive, setIsActive] = useState(false);
  const isFirstInteraction = useRef(true);

  const handleToggle = (target = !isActive) => {
    setIsActive(target);
    onInteract?.(target, isFirstInteraction.current);
    isFirstInteraction.current = false;
  };
  return { handleToggle, isActive };
}
