import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TextInput, TouchableOpacity, type TextInputHandle } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { searchTerm } from '../form/items/inputText';

export interface SearchBarProps {
  /** "jump" makes the field a button that submits. */
  type?: 'search' | 'jump';
  /** Replaces the text in the field whenever it changes. */
  value?: string | null;
  placeholder?: string;
  searchPlaceholderColor?: string;
  autoFocus?: boolean;
  showSearchIcon?: boolean;
  /** Lets the right button read "取消" while the field holds text. */
  showCancelAction?: boolean;
  searchCallback?: (text: string) => void;
  /** In its place where `value` is submitted once more: the hits are to be asked again. */
  onRepeat?: () => void;
  textChangeCallback?: (text: string) => void;
  rightButtonCallBack?: () => void;
  leftIcon?: number | string;
  leftText?: string;
  leftButtonCallBack?: () => void;
  style?: StyleProp<ViewStyle>;
  searchBarStyle?: StyleProp<ViewStyle>;
  searchIconStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  leftIconStyle?: StyleProp<TextStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
}

/** The search field of lists, search screens and maps. Its looks suit a theme-coloured header. */
export function SearchBar({
  type = 'search',
  value: given,
  placeholder = '请输入关键词',
  searchPlaceholderColor = viewStyle.font.color.c999,
  autoFocus,
  showSearchIcon = true,
  showCancelAction = false,
  ...props
}: SearchBarProps) {
  const field = useRef<TextInputHandle>(null);
  const value = given ?? '';
  const [text, setText] = useState(value);
  const [owned, setOwned] = useState(value);
  const [isFocused, setFocused] = useState(false);
  if (owned !== value) {
    setOwned(value);
    setText(value);
  }

  const submit = () => {
    field.current?.blur();
    setFocused(false);
    const term = searchTerm(text);
    setText(term);
    if (props.onRepeat && term === given) props.onRepeat();
    else props.searchCallback?.(term);
  };
  const cancel = () => {
    // An owner that clears a search it never got has no change to tell of.
    setText(value);
    props.rightButtonCallBack?.();
  };
  const canCancel = showCancelAction && text !== '';
  const hasLeft = !isFocused && (!!props.leftIcon || !!props.leftText);
  const magnifier = showSearchIcon && (
    <Icon iconCode={glyphs.search} style={[styles.magnifier, props.searchIconStyle]} />
  );

  return (
    <View style={[styles.bar, props.style]}>
      {hasLeft && (
        <TouchableOpacity style={styles.left} onPress={() => props.leftButtonCallBack?.()}>
          {!!props.leftIcon && (
            <Icon iconCode={props.leftIcon} style={[styles.text, props.leftIconStyle]} />
          )}
          {!!props.leftText && (
            <Text numberOfLines={1} style={[styles.text, props.leftTextStyle]}>
              {props.leftText}
            </Text>
          )}
        </TouchableOpacity>
      )}
      {type === 'jump' ? (
        <TouchableOpacity
          accessibilityRole="search"
          style={[styles.field, props.searchBarStyle]}
          onPress={submit}
        >
          {magnifier}
          <Text
            numberOfLines={1}
            style={[
              styles.text,
              styles.fill,
              props.valueStyle,
              !text && { color: searchPlaceholderColor },
            ]}
          >
            {text || placeholder}
          </Text>
        </TouchableOpacity>
      ) : (
        <View style={[styles.field, props.searchBarStyle]}>
          {magnifier}
          <TextInput
            ref={field}
            style={[styles.text, styles.input, props.valueStyle]}
            value={text}
            placeholder={placeholder}
            placeholderTextColor={searchPlaceholderColor}
            autoFocus={autoFocus}
            autoCorrect={false}
            autoCapitalize="none"
            clearButtonMode="while-editing"
            returnKeyType="search"
            disableFullscreenUI
            underlineColorAndroid="transparent"
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            onSubmitEditing={submit}
            onChangeText={(typed) => {
              setText(typed);
              props.textChangeCallback?.(typed);
            }}
          />
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.right}
        onPress={canCancel ? cancel : submit}
      >
        <Text style={[styles.text, props.rightTextStyle]}>{canCancel ? '取消' : '搜索'}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 12 },
  left: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 4,
    maxWidth: 120,
    paddingRight: 10,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 2,
    backgroundColor: viewStyle.background.black_0_1,
  },
  magnifier: { marginRight: 4, fontSize: 20, color: viewStyle.font.color.c999 },
  text: { fontSize: 14, color: viewStyle.font.color.white },
  fill: { flex: 1 },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0 },
  right: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
});
