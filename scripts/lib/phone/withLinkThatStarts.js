const { writeFileSync } = require('node:fs');
const path = require('node:path');
const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/**
 * The link SDK begins its session when an iPhone starts the app, and what it then learns is lost unless its native module
 * exists, which React Native makes only at its first use. With this file the session waits until the app listens.
 */
module.exports = (config) =>
  withXcodeProject(config, (ios) => {
    const { platformProjectRoot, projectName: groupName } = ios.modRequest;
    const filepath = `${groupName}/branch.json`;
    writeFileSync(path.join(platformProjectRoot, filepath), '{ "deferInitForPluginRuntime": true }\n');
    const project = ios.modResults;
    if (!project.hasFile(filepath)) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({ filepath, groupName, project, isBuildFile: true });
    }
    return ios;
  });
