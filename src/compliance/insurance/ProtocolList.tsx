import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

interface Clause {
  title?: string | null;
  url?: string | null;
}

/** An unreadable text holds no clauses. */
export function clausesOf(applyClause?: string | null): Clause[] {
  try {
    const clauses: unknown = JSON.parse(applyClause || '[]');
    return Array.isArray(clauses) ? clauses.filter(Boolean) : [];
  } catch {
    return [];
  }
}

/** The clauses of one plan. */
export function ProtocolList({ navigation, route }: ScreenProps<'protocolList'>) {
  const clauses = clausesOf(route.params.insurance?.insuranceItem?.applyClause);
  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      {clauses.map(({ title, url }, index) => (
        <Text
          key={index}
          accessibilityRole="link"
          style={styles.clause}
          onPress={() => pageTool.pdfPreview(navigation, url ?? '', '保险条款')}
        >
          {title}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: viewStyle.space.edge },
  clause: {
    ...viewStyle.text.note,
    paddingVertical: viewStyle.space.edge,
    color: viewStyle.colours.clauseLink,
  },
});
