import 'react-native-get-random-values';
import { AppRegistry } from 'react-native';
import { Root } from './src/app/Root';
import { installExceptionHandler } from './src/app/start/exceptionHandler';
import { frameEachRoot } from './src/app/start/frameEachRoot';
import { settings } from './src/config/settings';

installExceptionHandler();
frameEachRoot();
AppRegistry.registerComponent(settings.componentName, () => Root);
