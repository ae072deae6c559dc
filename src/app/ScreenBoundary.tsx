import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { ListEmptyView } from '../kit/list/ListEmptyView';
import { viewStyle } from '../look/viewStyle';
import { recordException } from './start/exceptionHandler';

interface ScreenBoundaryProps {
  children: ReactNode;
  /** Absent where no step leads back. */
  goBack?: () => void;
}

/** Keeps what fails to draw within its own screen: the rest of the module goes on. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    recordException(error);
  }

  render() {
    const { children, goBack } = this.props;
    if (!this.state.hasFailed) return children;
    const retry = {
      title: '刷新',
      action: () => this.setState({ hasFailed: false }),
      bgColor: viewStyle.font.color.main,
    };
    return (
      <View style={viewStyle.style.page}>
        <ListEmptyView
          emptyType="errorData"
          errDataTipText="页面出错了，请刷新试试"
          errDataButtons={goBack ? [retry, { title: '返回', action: goBack }] : [retry]}
        />
      </View>
    );
  }
}
