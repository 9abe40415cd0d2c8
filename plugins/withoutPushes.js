const { withEntitlementsPlist } = require('expo/config-plugins');

/** Apple lets only paid accounts sign an app that gets messages. Comes before what asks for them. */
module.exports = (config) =>
  withEntitlementsPlist(config, (project) => {
    delete project.modResults['aps-environment'];
    return project;
  });
