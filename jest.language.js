// Texts are loaded when their language is first spoken. The tests speak English, as the machine does.
beforeAll(() => require('@/app/I18n').I18n.restoreLocale());
