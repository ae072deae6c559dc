import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { type Poster, PosterView } from '../../../kit/usePoster';
import { examPicture } from '../examPicture';
import type { ExamOrderRecord, ExamStudent } from '../records';

export const CARD = { width: 480, height: 720 };

interface ExamQrCardProps {
  poster: Poster;
  orderDetail: ExamOrderRecord;
  code: string;
  /** Whose card it is; without one it is for all students of the order. */
  student?: ExamStudent;
}

/** A card by whose code students open their exam. It is shared as a picture, in exactly this size. */
export function ExamQrCard({ poster, orderDetail, code, student }: ExamQrCardProps) {
  const kind = student ? '_2' : '';
  const picture = (uri: string, style: StyleProp<ImageStyle>) => (
    <Image source={{ uri }} resizeMode="contain" style={style} />
  );
  return (
    <PosterView of={poster} style={styles.card}>
      {picture(examPicture(`qrcode_bg${kind}`), styles.background)}
      <Text style={styles.heading}>考试科目</Text>
      <View style={styles.subject}>
        {picture(examPicture('qrcode_top'), styles.background)}
        <Text style={styles.subjectText}>
          {`${orderDetail.certAgencyName ?? ''}：${orderDetail.title ?? ''}(高级)`}
        </Text>
      </View>
      <View style={styles.body}>
        {picture(examPicture(`qrcode_bottom${kind}`), styles.background)}
        {picture(code, styles.code)}
        {student && (
          <Text style={styles.owner}>{`请由(${student.name ?? ''})本人微信扫码考试`}</Text>
        )}
        <Text style={[styles.tip, student && styles.lowTip]}>
          {'提示：\n1.请使用微信扫码考试\n2.扫码后请输入姓名与手机号码进行登录验证'}
        </Text>
      </View>
      {picture(examPicture('qrcode_hint_text'), styles.foot)}
    </PosterView>
  );
}

const { font } = viewStyle;

const styles = StyleSheet.create({
  // What its picture leaves free would be black.
  card: { ...CARD, alignItems: 'center', backgroundColor: font.color.white },
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  heading: {
    marginTop: 40,
    marginBottom: 34,
    fontSize: 32,
    lineHeight: 40,
    color: font.color.white,
  },
  subject: { width: 390, height: 144, paddingTop: 32, paddingHorizontal: 57 },
  subjectText: {
    fontSize: 28,
    lineHeight: 38,
    fontWeight: 'bold',
    textAlign: 'center',
    color: font.color.orange,
  },
  body: { alignItems: 'center', width: 390, height: 392, marginTop: -1, paddingTop: 32 },
  code: { width: 180, height: 180 },
  owner: { marginTop: 10, fontSize: 22, lineHeight: 30, color: font.color.c333 },
  tip: {
    alignSelf: 'stretch',
    marginTop: 34,
    paddingHorizontal: 32,
    fontSize: 20,
    lineHeight: 28,
    color: font.color.c999,
  },
  lowTip: { marginTop: 10 },
  foot: { width: 379, height: 32, marginTop: 20 },
});
