/*
 * Supplies gallery samples for the form container, for previewed text and images, and for
 * stretchable text. In FormSample, values flow from state into the items and back through keep,
 * while a button reads the data from the form's handle and prints it. Worker derives a preview
 * mode from an optional id and shares it by context with what it wraps; PreviewSample switches
 * that id to show both modes.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../config/settings';
import { Form, type FormHandle } from '../../../published/form/Form';
import { LatticePickerItem } from '../../../published/form/LatticePickerItem';
import { MultilineInputItem } from '../../../published/form/MultilineInputItem';
import { SwitchItem } from '../../../published/form/SwitchItem';
import { TextInputItem } from '../../../published/form/TextInputItem';
import { PreveiwControlContext } from '../../../kit/form/PreveiwControlContext';
import { PreviewImage } from '../../../kit/form/PreviewImage';
import { PreviewText } from '../../../kit/form/PreviewText';
import { StretchTextView } from '../../../kit/form/StretchTextView';
import { usePreviewMode } from '../../../kit/form/usePreviewMode';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

const { c333, c999, main, white } = viewStyle.font.color;

function Button({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.button} onPress={onPress}>
      <Text style={{ color: main }}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * These options have a text and no value field, unlike the numbered options of the other form
 * samples.
 */
const days = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'].map((text) => ({ text }));

function FormSample() {
  // Filled in once the form has mounted, hence the optional call when the button is pressed.
  const form = useRef<FormHandle>(null);
  // The keys repeat the property names given to the items below, so rename both together. The
  // picker starts with 周一 selected.
  const [values, setValues] = useState({ name: '', note: '', live: true, days: [days[0]!] });
  // A snapshot taken on press: later edits do not alter it until the button is pressed again.
  // While empty, it is not drawn.
  const [gathered, setGathered] = useState('');
  // Returns a change handler for one field: keep('live')(false) replaces live and copies the rest.
  // Working from the held state rather than from values keeps two changes in the same tick from
  // undoing each other. The value is unknown here, so the compiler does not check that it suits
  // the field.
  const keep = (key: keyof typeof values) => (value: unknown) =>
    setValues((held) => ({ ...held, [key]: value }));
  return (
    <>
      <Form ref={form} separator>
        <TextInputItem
          property="name"
          labelText="姓名"
          require
          value={values.name}
          onTextChange={keep('name')}
        />
        <SwitchItem
          property="live"
          labelText="是否住家"
          value={values.live}
          onSelect={keep('live')}
        />
        <LatticePickerItem
          property="days"
          title="可上户时间"
          require
          dataSource={days}
          value={values.days}
          onSelect={keep('days')}
        />
        <MultilineInputItem
          property="note"
          title="备注"
          maxLength={200}
          value={values.note}
          onTextChange={keep('note')}
        />
      </Form>
      <Button
        text="收集表单数据"
        onPress={() => setGathered(JSON.stringify(form.current?.getFormData(), null, 1))}
      />
      {!!gathered && <Text style={styles.record}>{gathered}</Text>}
    </>
  );
}

/**
 * The hook is called inside a prop but still runs on every render, as hooks must. Children are
 * placed within the context, so they can read the same mode as the text and image above them.
 */
function Worker({ id, children }: { id?: string; children?: ReactNode }) {
  return (
    <PreveiwControlContext value={usePreviewMode(id)}>
      <View style={styles.worker}>
        <PreviewImage uri={`${settings.hosts.image}/woman-3.png`} style={styles.photo} />
        <View style={styles.lines}>
          <PreviewText value="王秀英" style={styles.name} />
          <PreviewText
            value="42岁"
            preInnerView="四川 · "
            nextInnerView=" · 8年经验"
            previewWidth={160}
            style={styles.line}
          />
        </View>
      </View>
      {children}
    </PreveiwControlContext>
  );
}

/**
 * An undefined id stands for data not yet loaded, and '12' for loaded data. Worker stays mounted
 * while the id changes, so pressing the button shows the switch between the modes in place.
 */
function PreviewSample() {
  const [id, setId] = useState<string>();
  return (
    <Worker id={id}>
      <Button text={id ? '清除数据' : '加载数据'} onPress={() => setId(id ? undefined : '12')} />
    </Worker>
  );
}

const longText =
  '从事家政服务八年，擅长新生儿护理、产妇月子餐和家庭日常保洁，持有高级母婴护理师证书，做事细心，为人和善，受到多位客户好评。';

/**
 * State lives in the components that these render functions return, not in the functions
 * themselves, which call no hooks. The third sample has its id from the first render and therefore
 * never passes through the undefined case.
 */
export const formSamples: Sample[] = [
  { title: 'Form [表单]', render: () => <FormSample /> },
  { title: 'PreviewText、PreviewImage [预显示]', render: () => <PreviewSample /> },
  { title: 'PreviewText、PreviewImage [已加载]', render: () => <Worker id="12" /> },
  {
    title: 'StretchTextView [可伸缩TextView]',
    // This and the next two samples share one text, so any difference comes from the button props.
    render: () => <StretchTextView value={longText} style={styles.text} />,
  },
  {
    title: 'StretchTextView [可伸缩TextView]',
    desc: '按钮在行内',
    render: () => <StretchTextView value={longText} expandBtnOnline style={styles.text} />,
  },
  {
    title: 'StretchTextView [可伸缩TextView]',
    desc: '无按钮',
    render: () => <StretchTextView value={longText} needExpandBtn={false} style={styles.text} />,
  },
];

const styles = StyleSheet.create({
  button: { alignItems: 'center', padding: 12, backgroundColor: white },
  record: { padding: 12, fontSize: 12, color: c999, backgroundColor: white },
  worker: { flexDirection: 'row', padding: 12, backgroundColor: white },
  photo: { width: 60, height: 60, borderRadius: 4 },
  lines: { flex: 1, alignItems: 'flex-start', justifyContent: 'space-around', marginLeft: 12 },
  name: { fontSize: 16, color: c333 },
  line: { fontSize: 14, color: c999 },
  text: { padding: 12, backgroundColor: white },
});
