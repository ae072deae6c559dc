import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../../kit/ChoiceMark';
import { Line } from '../../../kit/Line';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { TitledSheet } from '../../pieces/TitledSheet';
import { viewStyle } from '../../../look/viewStyle';
import type { PackageProject } from '../records';

interface PackageProjectSheetProps {
  visiable: boolean;
  consumerPackageList: readonly PackageProject[];
  onSelect: (project: PackageProject) => void;
  onClose: () => void;
}

export const usesLeftOf = ({ serviceNum, useNum }: PackageProject) =>
  (serviceNum ?? 0) - (useNum ?? 0);

/** Chooses a service of a package, of those with visits left. */
export const PackageProjectSheet = ({
  visiable,
  consumerPackageList,
  onSelect,
  onClose,
}: PackageProjectSheetProps) => (
  <TitledSheet visible={visiable} title="选择项目" style={styles.panel} onClose={onClose}>
    <ScrollView>
      {consumerPackageList.map((project, index) => {
        const left = usesLeftOf(project);
        const color = left > 0 ? font.color.c333 : font.color.cccc;
        const { productName, productAttrValueName } = project;
        return (
          <View key={index}>
            {index > 0 && <Line inset />}
            <TouchableOpacity
              accessibilityRole="button"
              disabled={left <= 0}
              style={styles.row}
              onPress={() => onSelect(project)}
            >
              <ChoiceMark />
              <Text style={[styles.name, { color }]}>
                {[productName, productAttrValueName].filter(Boolean).join(' - ')}
              </Text>
              <Text style={styles.left}>{`剩${left}次`}</Text>
            </TouchableOpacity>
          </View>
        );
      })}
    </ScrollView>
  </TitledSheet>
);

const { text, space, height, font } = viewStyle;

const styles = StyleSheet.create({
  panel: { height: 362 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.listRow,
    paddingHorizontal: space.edge,
  },
  name: { ...text.row, flex: 1, marginHorizontal: space.edge },
  left: { ...text.body, color: font.color.c999 },
});
