/**
 * Makes two changes to the iPhone project: it writes a scene delegate class into the app
 * delegate's source, then names that class in Info.plist. When a shortcut starts the app, the
 * delegate passes it to the quick actions module as a launch option, and then lets Expo's own
 * delegate connect the scene.
 */
const { withAppDelegate, withInfoPlist } = require('expo/config-plugins');
const changeCode = require('./changeCode');

const IMPORT = 'internal import Expo\n';
/**
 * Put back behind the new class, which thus lands just in front of it.
 */
const NEXT_CLASS = 'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {\n';

const sceneDelegate = `/// A shortcut that starts the app comes with the first scene, and its module looks only at the launch.
@objc(SceneDelegate)
class SceneDelegate: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    if let shortcut = connectionOptions.shortcutItem {
      _ = ExpoQuickActionsAppDelegate().application(
        UIApplication.shared, didFinishLaunchingWithOptions: [.shortcutItem: shortcut])
    }
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }
}

`;

/** Has a shortcut lead to its screen when it starts the iPhone app. Comes before what sets up scenes. */
module.exports = (config) => {
  const withClass = withAppDelegate(config, (project) =>
    changeCode(
      changeCode(project, IMPORT, `${IMPORT}internal import ExpoQuickActions\n`),
      NEXT_CLASS,
      sceneDelegate + NEXT_CLASS,
    ),
  );
  return withInfoPlist(withClass, (project) => {
    // The scene manifest must be in Info.plist by now: without it the next line throws.
    const scenes = structuredClone(project.modResults.UIApplicationSceneManifest);
    const [first] = scenes.UISceneConfigurations.UIWindowSceneSessionRoleApplication;
    first.UISceneDelegateClassName = 'SceneDelegate';
    project.modResults.UIApplicationSceneManifest = scenes;
    return project;
  });
};
