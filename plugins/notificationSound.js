const { copyFileSync, mkdirSync } = require('node:fs');
const { basename, join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

/** Puts the sound of push messages where each system looks for it. */
module.exports = function withNotificationSound(config, { sound }) {
  const copyTo = (folder, root) => {
    mkdirSync(folder, { recursive: true });
    copyFileSync(join(root, sound), join(folder, basename(sound)));
  };

  const android = withDangerousMod(config, [
    'android',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      copyTo(join(platformProjectRoot, 'app/src/main/res/raw'), projectRoot);
      return project;
    },
  ]);

  return withXcodeProject(android, (project) => {
    const { platformProjectRoot, projectName, projectRoot } = project.modRequest;
    copyTo(join(platformProjectRoot, projectName), projectRoot);
    project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/${basename(sound)}`,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
};
