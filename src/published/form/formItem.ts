import { useLayoutEffect, useState } from 'react';

/** Answers a form: "data" asks for the value, "enpty" tells a required item that it has none. */
export type FormAnswer = (request: string) => unknown;

/** What the items of a form have in common. */
export interface FormItemProps {
  /** Key of the item's value in the form's record. */
  property?: string;
  /** Has the form check that the item is not empty. Most items mark it. */
  require?: boolean;
  /** Given false, the item takes no touch. */
  editable?: boolean;
  /** Given by the form, anew at every drawing. */
  getFormRef?: (answer: FormAnswer) => void;
}

/**
 * Lets an item take part in a form with `value`. Gives whether the form found
 * it empty, for the items that show it.
 */
export function useFormItem(getFormRef: FormItemProps['getFormRef'], value: unknown) {
  const [isMissing, setMissing] = useState(false);
  // After every drawing: the form forgets its items whenever it is drawn.
  useLayoutEffect(() => {
    getFormRef?.((request) => {
      if (request === 'enpty') setMissing(true);
      return request === 'data' ? value : undefined;
    });
  });
  return [isMissing, setMissing] as const;
}
