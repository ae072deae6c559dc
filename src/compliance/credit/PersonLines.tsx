import { shownValue } from '../../kit/ValueRow';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

interface PersonLinesProps {
  name?: string | null;
  cardNo?: string | null;
}

/** Whom a report is about. */
export const PersonLines = ({ name, cardNo }: PersonLinesProps) => (
  <>
    <Text style={viewStyle.text.row}>{`姓名：${shownValue(name)}`}</Text>
    <Text style={viewStyle.text.row}>{`身份证号：${shownValue(cardNo)}`}</Text>
  </>
);
