const { TestEnvironment } = require('jest-environment-node');

/** Lets a test's own cleaning up know that it has failed. */
module.exports = class extends TestEnvironment {
  handleTestEvent({ name }) {
    if (name === 'test_start') this.global.hasFailed = false;
    if (name === 'test_fn_failure') this.global.hasFailed = true;
  }
};
