const { TestEnvironment } = require('jest-environment-node');

/**
 * Runs a test file where the clocks are those of `{"timeZone": "…"}` in its `@jest-environment-options`. Setting
 * the variable in the test itself would change only Jest's copy of it.
 */
module.exports = class extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.timeZone = config.projectConfig.testEnvironmentOptions.timeZone;
  }

  async setup() {
    this.former = process.env.TZ;
    process.env.TZ = this.timeZone;
    await super.setup();
  }

  async teardown() {
    await super.teardown();
    if (this.former === undefined) delete process.env.TZ;
    else process.env.TZ = this.former;
  }
};
