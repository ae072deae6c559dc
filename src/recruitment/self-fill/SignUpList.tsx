import type { Page } from '../../services/request/page';
import { StyleSheet, View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { SignUpHead, SignUpRow, type SignUp } from '../SignUpTable';

interface SignUpListProps<Row, Query> {
  title: string;
  emptyText: string;
  /** Below the last row. */
  end: string;
  query: Omit<Query, 'pageNum'>;
  ask: (query: Query) => Promise<Page<Row>>;
  signUpOf: (row: Row) => SignUp;
  onOpen: (row: Row) => void;
}

/** Who has come by a shared form. */
export function SignUpList<Row, Query extends { pageNum?: number; pageSize?: number }>({
  title,
  emptyText,
  end,
  query,
  ask,
  signUpOf,
  onOpen,
}: SignUpListProps<Row, Query>) {
  const pages = usePages<Row, Query>(query, ask);
  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.title}>{title}</Text>
      <SignUpHead />
      <PagedRows
        pages={pages}
        emptyText={emptyText}
        footerWords={{ end }}
        renderItem={(row) => <SignUpRow dials signUp={signUpOf(row)} onPress={() => onOpen(row)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    ...viewStyle.text.title,
    height: 50,
    paddingHorizontal: viewStyle.space.edge,
    lineHeight: 50,
    backgroundColor: viewStyle.background.white,
  },
});
