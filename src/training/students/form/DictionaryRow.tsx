import { ADD_VALUE } from '../../../kit/form/items/gridSheet';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { ChooseRow, withRetired } from '../../../kit/form/rows';
import { useListSheet } from '../../../kit/sheets/useListSheet';
import { useLoad } from '../../../kit/loading/useLoad';
import { useSend } from '../../../kit/sending/useSend';
import { confirm } from '../../../services/feedback/confirm';
import { isSame } from '../../../services/values/isSame';
import { addEntry, deleteEntry, DictionaryType, queryCourses, querySources } from '../api';

interface DictionaryRowProps {
  type: DictionaryType;
  chosen: string[];
  onChoose: (chosen: string[]) => void;
}

interface Option {
  text: string;
  value: string;
  deletable?: number | null;
}

const looks = {
  [DictionaryType.source]: { label: '来源', ask: querySources, kind: 'single', most: 1 },
  [DictionaryType.course]: { label: '课程', ask: queryCourses, kind: 'multiple', most: 3 },
} as const;
const adding: Option = { text: '添加', value: ADD_VALUE };
const LONGEST = 10;

/** Words of one of the company's two lists, which the user may add to and delete from. */
export function DictionaryRow({ type, chosen, onChoose }: DictionaryRowProps) {
  const { label, ask, kind, most } = looks[type];
  const isMultiple = kind === 'multiple';
  const dictionary = useLoad(ask);
  const sheet = useListSheet(dictionary);

  const entries = (dictionary.value ?? []).map(({ id, name, deletable }): Option => ({
    text: name ?? '',
    value: String(id),
    deletable,
  }));
  // A student keeps the courses that the company has taken off its list since.
  const options: Option[] = withRetired(entries, isMultiple ? chosen : []);

  const { send: add } = useSend({
    send: (name: string, _with: string[]) => addEntry(type, name),
    stays: true,
    next: (_, name, others) => {
      dictionary.load();
      onChoose([...new Set([...others, name])]);
    },
  });
  const { send: remove } = useSend({
    send: (name: string) => deleteEntry(type, name),
    stays: true,
    next: (_, name) => {
      dictionary.load();
      onChoose(chosen.filter((each) => each !== name));
    },
  });

  function choose(picked: Option[]) {
    sheet.close();
    const names = picked.filter(({ value }) => value).map(({ text }) => text);
    const typed = picked.find(({ value }) => !value);
    if (isMultiple || !typed) onChoose(names);
    if (typed) void add(typed.text, names);
  }
  function askToDelete({ text, value }: Option) {
    // The host gives a copy.
    const entry = entries.find((each) => each.value === value);
    if (!entry || isSame(entry.deletable, 0)) return;
    sheet.close();
    confirm(`您确认要删除"${text}"吗`, '确定', () => void remove(text));
  }

  return (
    <>
      <ChooseRow
        label={label}
        required
        value={chosen.join(',')}
        placeholder={sheet.isAwaited ? '加载中...' : undefined}
        onPress={sheet.open}
      />
      <SelectBoxGrid<Option>
        type={kind}
        title={`选择${label}`}
        visible={sheet.isOpen}
        selectLimitSize={most}
        lineShowNum={3}
        dataSource={[...options, adding]}
        value={options.filter(({ text }) => chosen.includes(text))}
        customDataHandlerConfig={[
          {
            matchValue: ADD_VALUE,
            type: 'input',
            title: `请输入自定义${label}`,
            desc: `最多${LONGEST}个字哦~`,
            needFinishChecked: true,
            maxInputLength: LONGEST,
          },
        ]}
        onSelect={choose}
        onLongPress={askToDelete}
        onCancel={sheet.close}
      />
    </>
  );
}
