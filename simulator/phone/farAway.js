const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/**
 * A phone that is set to another zone than the back end's, half a day behind it. A test file asks
 * for it in its first comment: `@jest-environment ./simulator/phone/farAway.js`.
 */
module.exports = class FarAway extends PhoneEnvironment {
  async setup() {
    this.home = process.env.TZ;
    process.env.TZ = 'America/New_York';
    await super.setup();
  }
  async teardown() {
    await super.teardown();
    process.env.TZ = this.home;
  }
};
