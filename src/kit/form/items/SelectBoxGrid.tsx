import { useEffect } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { isSame } from '../../../services/values/isSame';
import { component } from '../../pickers/component';
import { tellNothing } from '../../pickers/tellNothing';
import { useFollowedState } from '../useFollowedState';
import { useLatest } from '../../useLatest';
import { matches, type Choice } from './choice';
import { ADD_VALUE, fromHost, hostDrawsSheet, pressed, typedChoice } from './gridSheet';
import { SelectBoxSheet } from './SelectBoxSheet';

/** Lets the user type a choice in place of the cell `matchValue`. */
export interface CustomEntry {
  matchValue: string | number;
  type?: 'input';
  title?: string;
  desc?: string;
  maxInputLength?: number;
  /** Read by the host's sheet. */
  needFinishChecked?: boolean;
}

export interface SelectBoxGridProps<Item extends Choice = any> {
  visible?: boolean;
  type?: 'single' | 'multiple';
  title?: string;
  dataSource: readonly Item[] | null | undefined;
  value?: readonly Item[] | null;
  /** Told when there is nothing to choose: names the page where it is made. */
  emptyText?: string;
  /** Columns. */
  lineShowNum?: number;
  /** Most choices of a multiple sheet. */
  selectLimitSize?: number;
  /** In a single sheet `onCancel` comes first. "确定" of a multiple one leaves it open. */
  onSelect?: (chosen: Item[]) => void;
  /** The sheet is to close. */
  onCancel: () => void;
  onLongPress?: (choice: Item) => void;
  customDataHandlerConfig?: CustomEntry[];
  /** Empties the choice of a multiple sheet after "确定". */
  needClearPreSelectData?: boolean;
  /** Read by the host's sheet. */
  needTick?: boolean;
  needCheckPre?: boolean;
  /** Never lets the host draw the sheet. */
  usedRN?: boolean;
  textStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<ViewStyle>;
}

/** A sheet with a grid of choices, drawn by the host where it can. */
export function SelectBoxGrid<Item extends Choice = any>(props: SelectBoxGridProps<Item>) {
  const { visible = false, type = 'single', title, onSelect, onCancel } = props;
  const { lineShowNum = 3, selectLimitSize = 1, customDataHandlerConfig } = props;
  const dataSource = props.dataSource ?? [];
  const value = props.value ?? [];
  const isMultiple = type === 'multiple';
  const [chosen, setChosen] = useFollowedState<Item[]>(value, () => [...value]);
  const isEmpty = !dataSource.length;
  const isHostDrawn = !props.usedRN && hostDrawsSheet(!!props.onLongPress);

  const answered = useLatest((answer?: Item[]) => onSelect?.(fromHost(answer, dataSource)));
  const longPressed = useLatest((choice: Item) => props.onLongPress?.(choice));
  const askHost = useLatest(() => {
    component.showSelectBoxByAndroid({
      type,
      needOkBtn: isMultiple || title?.trim() === '',
      needTick: props.needTick,
      needCheckPre: props.needCheckPre,
      lineShowNum,
      title,
      selectLimitSize,
      dataSource: [...dataSource],
      value,
      customDataHandlerConfig,
      onSelect: answered,
      onLongPress: props.onLongPress && longPressed,
    });
    // Some hosts never answer for a sheet that was closed: the next tap must open it again.
    onCancel();
  });
  const tellEmpty = useLatest(() => {
    tellNothing(props.emptyText);
    onCancel();
  });
  useEffect(() => {
    if (visible && isEmpty) tellEmpty();
    else if (visible && isHostDrawn) askHost();
  }, [visible, isEmpty, tellEmpty, isHostDrawn, askHost]);

  const tellLimit = () => MessageTips.showTips(`最多可以选择${selectLimitSize}个`);

  function confirm(list: Item[]) {
    onSelect?.(list);
    setChosen(props.needClearPreSelectData ? [] : list);
  }

  function take(text: string) {
    confirm([...(isMultiple ? chosen : []), typedChoice(text) as Item]);
  }

  function press(choice: Item) {
    const custom = customDataHandlerConfig?.find(({ matchValue }) =>
      isSame(matchValue, choice.value),
    );
    if (custom) {
      // Before anything is typed in vain.
      if (isMultiple && chosen.length >= selectLimitSize) return tellLimit();
      onCancel();
      MessageTips.showHUDInputTips({
        title: custom.title,
        desc: custom.desc,
        maxLength: custom.maxInputLength,
        checkValue: true,
        onSubmitText: take,
      });
      return;
    }
    const next = pressed(chosen, choice, isMultiple, selectLimitSize);
    if (!next) return tellLimit();
    const isAdd = isSame(choice.value, ADD_VALUE);
    if (!isAdd) setChosen(next);
    if (isAdd || !isMultiple) {
      onCancel();
      onSelect?.(next);
    }
  }

  const typed = chosen.filter((entry) => !dataSource.some((choice) => matches(entry, choice)));
  if (isHostDrawn) return null;
  return (
    <SelectBoxSheet
      visible={visible && !isEmpty}
      title={title}
      // What was typed can be taken back as well.
      dataSource={[...typed, ...dataSource]}
      chosen={chosen}
      columns={lineShowNum}
      textStyle={props.textStyle}
      cancelStyle={props.cancelStyle}
      onPress={press}
      onLongPress={props.onLongPress}
      onConfirm={isMultiple ? () => confirm(chosen) : undefined}
      onCancel={onCancel}
    />
  );
}
