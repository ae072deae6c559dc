import { FormPage, FormRows } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import type { Navigation } from '../../services/navigation/navigation';
import { BottomConfirmBar } from './BottomConfirmBar';

interface RemarkFormProps<Noted> {
  navigation: Navigation;
  title: string;
  placeholder: string;
  /** As the opener knows it. Without it, it is read first: an empty one would replace it. */
  remark?: string;
  /** What it is noted of. */
  read: () => Promise<Noted | null>;
  remarkOf: (noted: Noted) => string | null | undefined;
  save: (remark: string) => Promise<unknown>;
  /** How a save is told and ended, where that is not the usual way. */
  ending?: { loading?: string; done?: string; pause?: number; tell?: () => void };
}

const USUAL = { done: '设置成功', pause: 1500 };

/** A screen that edits one remark. */
export function RemarkForm<Noted>(props: RemarkFormProps<Noted>) {
  const { navigation, title, placeholder, remark, read, remarkOf, save, ending = USUAL } = props;
  async function readRemark() {
    const noted = await read();
    // An emptied remark is no deleted record.
    return noted && (remarkOf(noted) ?? '');
  }
  const held = useLoad(readRemark, [], { quiet: remark !== undefined });
  const { values, enter, submit } = useForm(navigation, {
    start: { text: (held.value === undefined ? remark : held.value) ?? '' },
    record: held,
    labels: { text: title },
    send: ({ text }) => save(text),
    ...ending,
  });
  if (remark === undefined && held.value === undefined) return <WhyEmpty from={held} />;
  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <FormRows>
        <NotesRow
          label={title}
          placeholder={placeholder}
          maxLength={200}
          value={values.text}
          onChange={(text) => enter({ text })}
        />
      </FormRows>
    </FormPage>
  );
}
