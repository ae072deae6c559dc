/** The web toolkit has the native toolkit's shapes, as far as the simulated phone uses it. */
declare module 'react-native-web' {
  export * from 'react-native';
}
