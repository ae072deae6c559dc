import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { cutText } from '../../../kit/form/items/inputText';
import { SelectBoxFormLine } from '../../../kit/form/items/SelectBoxFormLine';
import { MessageTips } from '../../../services/MessageTips';
import { addLabel, LabelType, loadLabels } from '../labelLibrary';
import { chosenTexts } from './chosenTexts';
import { foldedChipLine } from './stepLook';

interface CertificatesProps {
  value?: string[];
  onChange: (certificates: string[]) => void;
}

const INSET = 16;
const LENGTH = 6;
const ASK = '请输入自定义证书';

const ignore = () => {};

/** The worker's certificates, out of the company's own list, which can be added to. */
export function Certificates({ value, onChange }: CertificatesProps) {
  const { width } = useWindowDimensions();
  const [options, setOptions] = useState<string[]>([]);
  const load = () => loadLabels(LabelType.CERTIFICATE).then(setOptions);
  useEffect(() => {
    load().catch(ignore);
  }, []);

  async function add(text: string) {
    if (!text.trim()) return MessageTips.showTips(ASK);
    if (options.includes(text)) return MessageTips.showTips(`${text}已经存在！`);
    await addLabel(LabelType.CERTIFICATE, cutText(text, LENGTH));
    await load();
  }

  return (
    <SelectBoxFormLine
      labText="专业证书"
      dataSource={options.map((text) => ({ text }))}
      value={value ?? []}
      onMulitSelect={(chosen) =>
        onChange(
          chosenTexts(
            value,
            options,
            chosen.map(({ text }) => text),
          ),
        )
      }
      needAddBtn
      addCallback={() =>
        MessageTips.showHUDInputTips({
          title: ASK,
          desc: `最多${LENGTH}个字哦~`,
          onSubmitText: (text) => add(text).catch(ignore),
        })
      }
      {...foldedChipLine}
      // Certificates have long names: the chips take the whole width, below the title.
      outWidth={width - 2 * INSET}
      viewStyle={styles.line}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'column', paddingHorizontal: INSET },
});
