/*
 * Fills the tab with the help page from the web, whose address is taken from `globalValueConfig`
 * at render, and keeps its end above the bottom safe area.
 */
import { StyleSheet, View } from 'react-native';
import { WebPage } from '../../../shared/web-page/WebPage';
import { viewStyle } from '../../../look/viewStyle';
import { globalValueConfig } from '../../../services/login/globalValueConfig';

/** How certificates are applied for, and what they look like. */
export const ExamineHelp = () => (
  <View style={styles.page}>
    <WebPage isStill address={globalValueConfig.h5Route.examineHlepAndDemo} script="" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: viewStyle.bottomSafeHeight },
});
