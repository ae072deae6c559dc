import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { frontInstance, pageInFront, useInstance, type Instance, type Typed } from './instances';

/** What is typed into the sheet or dialog around a field. */
export const TypedContext = createContext<Typed | undefined>(undefined);

/** A text that was emptied again, or is what the field opened with, is none. */
export const isTyped = (typed: Typed): boolean =>
  [...typed.values()].some(({ first, now }) => first.trim() !== now.trim());

/** Whether something is typed above screens of an instance that closing all but the one that `stays` would lose. */
export const isTypedAbove = ({ typed, overlays }: Instance, stays?: string): boolean =>
  [...typed, ...overlays].some((above) => (!stays || above.page !== stays) && isTyped(above.typed));

/** Tells the sheet or dialog around it what a field holds. */
export function useTellTyped(name: string, now: string): void {
  const typed = useContext(TypedContext);
  useLayoutEffect(() => {
    typed?.set(name, { first: typed.get(name)?.first ?? now, now });
  });
}

/**
 * What is typed into a sheet or dialog while it `isOpen`, for its `TypedContext`. `isBegun` tells
 * what no field can: that something was chosen. One that `keepsTexts` opens with what was typed
 * before, which closing its screen would lose as well.
 */
export function useTyped(isBegun = false, isOpen = true, keepsTexts = false): Typed {
  const instance = useInstance() ?? frontInstance();
  const [typed] = useState<Typed>(() => new Map());
  useLayoutEffect(() => void typed.set('isBegun', { first: '', now: isBegun ? 'yes' : '' }));
  useLayoutEffect(() => {
    if (!isOpen) return;
    const own = { typed, page: pageInFront(instance) };
    instance?.typed.add(own);
    return () => {
      instance?.typed.delete(own);
      if (keepsTexts) typed.forEach((text) => (text.now = text.first));
      else typed.clear();
    };
  }, [isOpen, keepsTexts, instance, typed]);
  return typed;
}

/** What a dialog begins with: above a sheet it is drawn anew after another screen was in front. */
export const useLeftText = (name: string, first = ''): string =>
  useContext(TypedContext)?.get(name)?.now ?? first;
