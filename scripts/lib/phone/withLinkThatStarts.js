const { writeFileSync } = require('node:fs');
const path = require('node:path');
const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/**
 * When an iPhone starts the app, the link SDK begins its session at once. The link that started the app would be lost,
 * since React Native creates the SDK's native module only at its first use. With this file the session waits until the
 * app listens.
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
