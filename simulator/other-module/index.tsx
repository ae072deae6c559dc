/*
 * Loads the business module, then registers `Inspections` beside it.
 */
import 'housekeeping-business';
import { AppRegistry } from 'react-native';
import { Inspections } from './Inspections';

AppRegistry.registerComponent('Inspections', () => Inspections);
