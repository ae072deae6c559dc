const fs = require('fs');
const path = require('path');

const packages = path.join(__dirname, 'simulator/phone/packages');
const simulated = fs
  .readdirSync(packages, { recursive: true })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => [`^${file.replace(/\.tsx?$/, '')}$`, path.join(packages, file)]);

// Tests write their dates as the back end reads them; `simulator/phone/farAway.js` is a phone elsewhere.
process.env.TZ = 'Asia/Shanghai';

module.exports = {
  preset: '@react-native/jest-preset',
  resolver: './tools/jest-resolver.js',
  moduleNameMapper: {
    ...Object.fromEntries(simulated),
    // As the hosts' other modules name it.
    '^housekeeping-business($|/.*)': '<rootDir>$1',
  },
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['./simulator/phone/jestSetup.ts'],
  // The first test of a file also transforms what it loads.
  testTimeout: 240000,
  // The toolkit's parts are mocks, and each remembers every instance of itself.
  clearMocks: true,
  // What the files of a worker leave behind adds up: eight of them would fill the machine.
  workerIdleMemoryLimit: '1GB',
  testMatch: ['<rootDir>/{src,simulator,tools}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/build/'],
  modulePathIgnorePatterns: ['<rootDir>/build/'],
  transformIgnorePatterns: [
    'node_modules/(?!(jest-)?react-native|@react-native|@react-navigation|use-latest-callback|html2canvas-pro|react-native-.*|@wuba|echarts|zrender|tslib)',
  ],
};
