const { withMainActivity } = require('expo/config-plugins');

const CREATED = 'super.onCreate(null)';
const HIDE =
  'if (android.os.Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false) // No balance in the app switcher.';

/** Has Android show no picture of the app in its switcher, from version 13 on. iOS is told by the app itself. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (contents.includes(HIDE)) return project;
    if (!contents.includes(CREATED))
      throw new Error(`The Android project's main activity lacks "${CREATED}".`);
    project.modResults.contents = contents.replace(CREATED, `${CREATED}\n    ${HIDE}`);
    return project;
  });
