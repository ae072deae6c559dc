import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { TextInput } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface ClientSearchBarProps {
  placeholder?: string;
  searchText: string;
  /** With every letter. */
  onChange: (text: string) => void;
  /** The search key of the keyboard. */
  onSubmit?: () => void;
  /** Beside the field. */
  children?: ReactNode;
}

/** Searches people while their name or number is typed, or once it is submitted. */
export const ClientSearchBar = ({
  placeholder = '请输入客户姓名/手机号',
  searchText,
  onChange,
  onSubmit,
  children,
}: ClientSearchBarProps) => (
  <View style={styles.bar}>
    <View style={styles.field}>
      <Icon iconCode={glyphs.search} style={styles.glyph} />
      <TextInput
        style={styles.input}
        placeholder={placeholder}
        value={searchText}
        autoCapitalize="none"
        clearButtonMode="while-editing"
        returnKeyType="search"
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
      />
    </View>
    {children}
  </View>
);

/** Between the search bar and what follows. */
export const OneLine = () => <View style={styles.line} />;

const { space, grey, font, background } = viewStyle;
const FIELD = 32;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: viewStyle.height.bar,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: FIELD,
    paddingHorizontal: space.edge,
    borderRadius: FIELD / 2,
    backgroundColor: grey.page,
  },
  glyph: { marginRight: space.gap, fontSize: 16, color: font.color.c999 },
  input: { flex: 1, height: '100%', fontSize: 14, color: font.color.c333 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: grey.line },
});
