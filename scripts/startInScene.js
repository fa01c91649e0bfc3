const { withAppDelegate, withInfoPlist } = require('expo/config-plugins');

const SCENES = {
  UIApplicationSupportsMultipleScenes: false,
  UISceneConfigurations: {
    UIWindowSceneSessionRoleApplication: [
      { UISceneConfigurationName: 'Default Configuration', UISceneDelegateClassName: 'EXExpoAppSceneDelegate' },
    ],
  },
};

/**
 * iPhones want the window of an application to belong to a scene: without that, one built with Xcode 27 ends at its
 * start. Expo brings what makes such a window, but generates projects that still make their own.
 */
module.exports = (config) =>
  withAppDelegate(
    withInfoPlist(config, (project) => {
      project.modResults.UIApplicationSceneManifest = SCENES;
      return project;
    }),
    (project) => {
      project.modResults.contents = project.modResults.contents
        .replace(
          'class AppDelegate: ExpoAppDelegate {',
          'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {',
        )
        .replace(/#if os\(iOS\) \|\| os\(tvOS\)\n +window = UIWindow[^#]*#endif\n\n/, '');
      return project;
    },
  );
