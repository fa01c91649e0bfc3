const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

/** Lets Android know from the first moment that the application is light: what lies behind its buttons is coloured then. */
module.exports = (config) =>
  withMainApplication(config, (project) => {
    project.modResults.contents = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      tag: 'stayLight',
      newSrc: `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`,
      anchor: /super\.onCreate\(/,
      offset: 1,
      comment: '    //',
    }).contents;
    return project;
  });
