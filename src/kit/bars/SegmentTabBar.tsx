import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useTabsShown, type TabViewBarProps } from './useTabsShown';

export interface SegmentTabBarProps extends TabViewBarProps {
  needGoBackBtn?: boolean;
  goBack?: () => void;
  rightView?: ReactNode;
  /** Drawn under the header. */
  otherView?: ReactNode;
  tabBackgroundColor?: string;
  tabActiveTextColor?: string;
  tabActiveTextSize?: number;
  tabNormalTextColor?: string;
  tabNormalTextSize?: number;
}

/** A header that is the switch between two pages. */
export function SegmentTabBar({
  tabs,
  activeTab,
  goToPage,
  needGoBackBtn = false,
  goBack,
  rightView,
  otherView,
  tabBackgroundColor = viewStyle.font.color.main,
  tabActiveTextColor = viewStyle.font.color.white,
  tabActiveTextSize = 20,
  tabNormalTextColor = viewStyle.font.color.main,
  tabNormalTextSize = 14,
}: SegmentTabBarProps) {
  const isShown = useTabsShown();
  return (
    <View>
      <View style={styles.header}>
        {needGoBackBtn && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="返回"
            style={styles.back}
            onPress={() => goBack?.()}
          >
            <Icon iconCode={glyphs.back} style={styles.backGlyph} />
          </TouchableOpacity>
        )}
        <View style={styles.segments}>
          {isShown &&
            tabs.map((title, index) => {
              const isActive = index === activeTab;
              return (
                <TouchableOpacity
                  key={index}
                  activeOpacity={1}
                  accessibilityRole="tab"
                  accessibilityLabel={title}
                  accessibilityState={{ selected: isActive }}
                  hitSlop={{ top: 6, bottom: 6 }}
                  style={[
                    styles.segment,
                    index === 0 && styles.first,
                    index === 1 && styles.second,
                    isActive && { backgroundColor: tabBackgroundColor },
                  ]}
                  onPress={() => goToPage(index)}
                >
                  <Text
                    numberOfLines={1}
                    style={
                      isActive
                        ? {
                            color: tabActiveTextColor,
                            fontSize: tabActiveTextSize,
                            fontWeight: '600',
                          }
                        : {
                            color: tabNormalTextColor,
                            fontSize: tabNormalTextSize,
                            fontWeight: '500',
                          }
                    }
                  >
                    {title}
                  </Text>
                </TouchableOpacity>
              );
            })}
        </View>
        {rightView ?? <View style={styles.rightSpace} />}
      </View>
      {otherView}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    backgroundColor: viewStyle.background.white,
  },
  back: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 40 },
  backGlyph: { fontSize: 25, color: viewStyle.font.color.c333 },
  segments: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 28,
    borderWidth: 1,
    borderColor: viewStyle.font.color.main,
    borderRadius: 4,
  },
  first: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  second: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  rightSpace: { width: 40 },
});
