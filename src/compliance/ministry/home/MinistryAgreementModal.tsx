import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { Button } from '../../../kit/buttons/Button';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { DialogLayer } from '../../../kit/dialogs/DialogLayer';
import { agreement } from './agreement';

interface MinistryAgreementModalProps {
  visible?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Without this agreement nobody uses the ministry's pages. Only its buttons close it. */
export function MinistryAgreementModal({
  visible = false,
  onConfirm,
  onCancel,
}: MinistryAgreementModalProps) {
  const { width, height } = useWindowDimensions();
  return (
    <Layer visible={visible}>
      <DialogLayer shade={background.black_0_75}>
        <View style={[styles.card, { width: width * 0.8, height: height * 0.7 }]}>
          <Text style={styles.title}>账户授权协议</Text>
          <ScrollView style={styles.words}>
            <Text style={styles.paragraph}>{agreement.introduction}</Text>
            {agreement.articles.map(({ title, clauses }) => (
              <View key={title}>
                <Text style={styles.article}>{title}</Text>
                {clauses.map((clause, index) => (
                  <Text key={clause} style={styles.paragraph}>
                    {index + 1}. {clause}
                  </Text>
                ))}
              </View>
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              outlined
              size="foot"
              title="取消使用"
              style={styles.button}
              onPress={onCancel}
            />
            <Button size="foot" title="同意" style={styles.button} onPress={onConfirm} />
          </View>
        </View>
      </DialogLayer>
    </Layer>
  );
}

const { text, space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  card: {
    paddingVertical: space.wide,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  title: { ...text.page, textAlign: 'center' },
  words: { flex: 1, marginVertical: space.edge, paddingHorizontal: space.edge },
  article: { ...text.body, marginBottom: space.gap, fontWeight: 'bold' },
  paragraph: { ...text.body, marginBottom: space.gap },
  buttons: { flexDirection: 'row', columnGap: space.edge, paddingHorizontal: space.edge },
  button: { flex: 1 },
});
