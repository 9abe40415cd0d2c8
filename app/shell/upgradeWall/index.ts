export { UPGRADE_WALL_SCREEN_KEY as SCREEN_KEY } from '../screenKeys';
export { checkUpgradeWall } from './checkUpgradeWall';
export { UpgradeWall } from './UpgradeWall';
