/** Build flags: `debug` builds the test environment. */
export const buildConfig = { debug: false, enableHermes: false };
