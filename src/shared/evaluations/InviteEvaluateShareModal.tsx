import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { ShareTarget } from '../../kit/sheets/ShareTarget';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export interface InviteEvaluateShareModalProps {
  visible: boolean;
  /** Drawn right after the chosen template's name. */
  outText?: string;
  /** `templateId`: 0 simple, 1 maternity nurse, 2 child-care nanny. The caller hides the sheet. */
  onShare?: (target: 'WEIXIN' | 'WEIXIN_CIRCLE' | 'SMS', templateId: number) => void;
  onCancel?: () => void;
}

/** The page for customers knows them by these ids. */
const templates = [
  { id: 0, name: '评价模版简单版' },
  { id: 1, name: '月嫂评价完整版' },
  { id: 2, name: '育儿嫂评价完整版' },
];

const targets = [
  ['微信', 'WEIXIN'],
  ['朋友圈', 'WEIXIN_CIRCLE'],
  ['短信', 'SMS'],
] as const;

/** The bottom sheet through which a customer is invited to evaluate a worker. */
export function InviteEvaluateShareModal({
  visible,
  outText = '',
  onShare,
  onCancel,
}: InviteEvaluateShareModalProps) {
  const [template, setTemplate] = useState(templates[0]!);
  const [isListOpen, setListOpen] = useState(false);

  function choose(chosen: typeof template) {
    setTemplate(chosen);
    setListOpen(false);
  }

  return (
    <SheetFrame visible={visible} onCancel={onCancel}>
      {isListOpen ? (
        templates.map((each, index) => (
          <Fragment key={each.id}>
            {index > 0 && <Line inset />}
            <TouchableOpacity
              accessibilityRole="radio"
              accessibilityState={{ checked: each === template }}
              style={styles.row}
              onPress={() => choose(each)}
            >
              <Text style={styles.name}>{each.name}</Text>
              {each === template && <Icon iconCode={glyphs.tick} style={styles.check} />}
            </TouchableOpacity>
          </Fragment>
        ))
      ) : (
        <>
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.row}
            onPress={() => setListOpen(true)}
          >
            <Text numberOfLines={1} style={styles.name}>
              {template.name + outText}
            </Text>
            <RowArrow />
          </TouchableOpacity>
          <Line inset />
          <View style={styles.targets}>
            {targets.map(([title, target]) => (
              <ShareTarget
                key={target}
                title={title}
                picture={target}
                press={() => onShare?.(target, template.id)}
              />
            ))}
          </View>
        </>
      )}
    </SheetFrame>
  );
}

const { text, space, font, height } = viewStyle;

const styles = StyleSheet.create({
  row: {
    height: height.listRow,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.edge,
  },
  name: { ...text.row, flex: 1 },
  check: { fontSize: 20, color: font.color.main },
  targets: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: space.wide },
});
