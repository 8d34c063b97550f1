const { copyFileSync, mkdirSync } = require('node:fs');
const { basename, join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

function copyInto(folder, file) {
  mkdirSync(folder, { recursive: true });
  copyFileSync(file, join(folder, basename(file)));
}

/** Puts a file of this project into a folder of the Android app. */
exports.withAndroidFile = (config, file, folder) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      copyInto(join(platformProjectRoot, 'app/src/main', folder), join(projectRoot, file));
      return project;
    },
  ]);

/** Puts a file of this project among the resources of the iOS app. */
exports.withIosFile = (config, file) =>
  withXcodeProject(config, (project) => {
    const { platformProjectRoot, projectName, projectRoot } = project.modRequest;
    copyInto(join(platformProjectRoot, projectName), join(projectRoot, file));
    project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/${basename(file)}`,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
