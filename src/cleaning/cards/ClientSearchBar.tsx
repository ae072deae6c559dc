/*
 * A rounded search field with an icon, and a thin line to set below it. The field is controlled:
 * the text lives with the owner, comes in as searchText and goes out through onChange. No search
 * is started here, so any delay or filtering is the owner's matter.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { TextInput } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';

interface ClientSearchBarProps {
  /**
   * The default text applies when this is left out or undefined; an empty string is kept and shows
   * no hint.
   */
  placeholder?: string;
  /**
   * The owner must store what onChange reports and pass it back, or the field falls back to the
   * old text.
   */
  searchText: string;
  /** With every letter. */
  onChange: (text: string) => void;
}

/** Searches clients while their name or number is typed. */
export const ClientSearchBar = ({
  placeholder = '请输入客户姓名/手机号',
  searchText,
  onChange,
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
      />
    </View>
  </View>
);

/** Between the search bar and what follows. */
export const OneLine = () => <View style={styles.line} />;

const { space, grey, font, background } = viewStyle;
/**
 * Half of this is the corner radius, 32 / 2 = 16, which makes both ends of the field full half
 * circles. Deriving it keeps that shape if the height changes.
 */
const FIELD = 32;

const styles = StyleSheet.create({
  bar: {
    height: viewStyle.height.bar,
    justifyContent: 'center',
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  field: {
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
