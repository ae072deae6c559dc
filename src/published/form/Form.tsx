import {
  Children,
  cloneElement,
  Fragment,
  isValidElement,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { viewStyle } from '../../look/viewStyle';
import type { FormAnswer, FormItemProps } from './formItem';

export interface FormHandle {
  /** The items' values by `property`. A required item that is empty is left out and shows it. */
  getFormData: () => Record<string, unknown>;
}

export interface FormProps {
  ref?: Ref<FormHandle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Draws a line after every item. */
  separator?: boolean;
  separatorComponent?: () => ReactNode;
}

type Entry = FormItemProps & { answer?: FormAnswer };

/** No value or nothing in it. False, 0 and blanks are values. */
const isMissing = (value: unknown) =>
  value === undefined || value === null || (value as { length?: unknown }).length === 0;

/** A column of form items that gathers their values on request. */
export function Form({ ref, children, style, separator, separatorComponent }: FormProps) {
  const entries = useRef<Entry[]>([]);
  const items = Children.toArray(children).filter((child) => isValidElement(child));
  const drawn = (items as ReactElement<FormItemProps>[]).map((child) => {
    const entry: Entry = { ...child.props };
    entry.getFormRef ??= (answer) => {
      entry.answer = answer;
    };
    return { entry, element: cloneElement(child, { getFormRef: entry.getFormRef }) };
  });

  useLayoutEffect(() => {
    entries.current = drawn.map(({ entry }) => entry);
  });

  useImperativeHandle(ref, () => ({
    getFormData() {
      const record: Record<string, unknown> = {};
      entries.current.forEach(({ property, require, answer }, index) => {
        if (!answer) return;
        const value = answer('data');
        if (require && isMissing(value)) answer('enpty');
        else record[property || `${index}没有property属性 `] = value;
      });
      return record;
    },
  }));

  return (
    <View style={[styles.form, style]}>
      {drawn.map(({ element }) => (
        <Fragment key={element.key}>
          {element}
          {separator && (separatorComponent ? separatorComponent() : <View style={styles.line} />)}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 10, backgroundColor: viewStyle.background.white },
  line: { height: 0.5, backgroundColor: viewStyle.background.EEEEEE },
});
