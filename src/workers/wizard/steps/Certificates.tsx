import { StyleSheet, useWindowDimensions } from 'react-native';
import { LabelType } from '../../../shared/labels/api';
import { SelectBoxFormLine } from '../../../kit/form/items/SelectBoxFormLine';
import { viewStyle } from '../../../look/viewStyle';
import { chosenTexts } from './chosenTexts';
import { foldedChipLine } from './stepLook';
import { useLabels } from './useLabels';

interface CertificatesProps {
  value?: string[];
  onChange: (certificates: string[]) => void;
}

/** The worker's certificates, out of the company's own list, which can be added to. */
export function Certificates({ value, onChange }: CertificatesProps) {
  const { width } = useWindowDimensions();
  const { labels, askForLabel } = useLabels(LabelType.certificate, '证书');

  return (
    <SelectBoxFormLine
      labText="专业证书"
      dataSource={labels.map((text) => ({ text }))}
      value={value ?? []}
      onMulitSelect={(chosen) =>
        onChange(
          chosenTexts(
            value,
            labels,
            chosen.map(({ text }) => text),
          ),
        )
      }
      needAddBtn
      addCallback={askForLabel}
      {...foldedChipLine}
      // Certificates have long names: the chips take the whole width, below the title.
      outWidth={width - 2 * viewStyle.space.edge}
      viewStyle={styles.line}
    />
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'column' } });
