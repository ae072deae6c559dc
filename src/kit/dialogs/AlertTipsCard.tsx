/*
 * Draws an alert's config as a white card: title and description appear only when they hold text,
 * and the row of buttons stands below them. A press goes through `RoundedButtons`, which runs
 * `close` first and the button's own callback after it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { AlertTipsConfig } from '../../services/feedback/dialogConfigs';
import { RoundedButtons } from './RoundedButtons';

interface AlertTipsCardProps {
  config: AlertTipsConfig;
  close?: () => void;
}

/** The white card of the usual confirmation. */
export function AlertTipsCard({ config, close }: AlertTipsCardProps) {
  const { title, desc, buttons } = config;
  // Only a null or undefined `buttons` brings the single 返回; an empty list stays empty and leaves
  // the card without a button.
  return (
    <View style={[styles.card, config.boxStyle]}>
      {!!title && <Text style={[styles.title, config.titleStyle]}>{title}</Text>}
      {!!desc && (
        <ScrollView
          style={[styles.body, !!title && styles.belowTitle]}
          alwaysBounceVertical={false}
        >
          <Text style={[styles.desc, config.descStyle]}>{desc}</Text>
        </ScrollView>
      )}
      <RoundedButtons
        style={styles.buttons}
        buttons={buttons ?? [{ text: '返回' }]}
        onPress={close}
      />
    </View>
  );
}

/**
 * Once the card reaches 80% of its parent's height, `body` gives way and scrolls, while title and
 * buttons keep their size. `flexGrow: 0` keeps a short description from stretching.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    maxHeight: '80%',
    paddingTop: 25,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: viewStyle.background.white,
  },
  title: {
    fontSize: 18,
    lineHeight: 26,
    fontWeight: 'bold',
    textAlign: 'center',
    color: viewStyle.font.color.c333,
  },
  body: { flexGrow: 0, flexShrink: 1 },
  belowTitle: { marginTop: 12 },
  desc: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: viewStyle.font.color.c666,
  },
  buttons: { marginTop: 25 },
});
