import 'react-native-get-random-values';
import { AppRegistry } from 'react-native';
import { Root } from './src/app/Root';
import { installExceptionHandler } from './src/app/start/exceptionHandler';
import { settings } from './src/config/settings';

installExceptionHandler();
AppRegistry.registerComponent(settings.componentName, () => Root);
