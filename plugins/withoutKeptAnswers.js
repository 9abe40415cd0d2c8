const { withAppDelegate } = require('expo/config-plugins');
const changeCode = require('./changeCode');

const START = '    let delegate = ReactNativeDelegate()\n';

const forget = `    // Patients' pictures and records would stay on the device after a logout.
    URLCache.shared = URLCache(memoryCapacity: 32 << 20, diskCapacity: 0)
`;

/** Keeps iPhones from writing down what the server has answered. */
module.exports = (config) =>
  withAppDelegate(config, (project) => changeCode(project, START, forget + START));
