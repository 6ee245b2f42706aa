/*
 * Lints the TypeScript and the Angular templates, and holds the folders of src/app to a fixed
 * direction of imports. For one file the entries apply from top to bottom, so their order counts:
 * a rule set again lower down replaces its earlier options whole. That is why the entry for
 * outside-page.ts repeats signalFields, which would otherwise be lost there along with
 * trustedMarkup. prettier stands last to switch off formatting rules that an entry above it may
 * have turned on.
 */
import angular from 'angular-eslint';
import prettier from 'eslint-config-prettier/flat';
import boundaries from 'eslint-plugin-boundaries';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

/**
 * Looks at the first decorator of a class, and only at members that have a readonly flag, so
 * methods pass. Public and protected fields are caught, while private and #private ones, which a
 * template can't reach, are let through.
 */
const signalFields = {
  selector:
    'ClassDeclaration[decorators.0.expression.callee.name=/^(Component|Directive)$/] > ClassBody' +
    ' > [readonly=false][accessibility!="private"][key.type!="PrivateIdentifier"]',
  message: 'Make it readonly: a template sees changes of signals only.',
};
/**
 * Matches reading as well as writing, such as element.innerHTML or
 * sanitizer.bypassSecurityTrustHtml.
 */
const trustedMarkup = {
  selector: 'MemberExpression[property.name=/^((inner|outer)HTML|bypassSecurityTrust.+)$/]',
  message: 'Only ui/outside-page.ts may trust markup or addresses.',
};

/**
 * Each name is both a folder under src/app and the element type made from it below. models gets no
 * policy of its own, so by the default it may import from none of the other elements.
 */
const shared = ['models', 'odds', 'device', 'Services', 'ui'];
/**
 * Builds a policy for one direction: mayImport('device', 'models', 'odds') lets device import from
 * those two, but neither of them from device.
 */
const mayImport = (type, ...types) => ({
  from: { element: { type } },
  allow: { to: { element: { types } } },
});

export default defineConfig(
  globalIgnores(['dist/', '.angular/', 'coverage/', 'playwright-report/', 'test-results/']),
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  {
    files: ['**/*.ts'],
    extends: [tseslint.configs.recommendedTypeChecked, angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    languageOptions: {
      parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname },
    },
    rules: {
      '@typescript-eslint/switch-exhaustiveness-check': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
      'no-restricted-syntax': ['error', signalFields, trustedMarkup],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: '@ionic/angular',
              message:
                'Import from its subpath (@ionic/angular/ion-button): this one puts all of it into main.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/app/ui/outside-page.ts'],
    rules: { 'no-restricted-syntax': ['error', signalFields] },
  },
  {
    files: ['src/app/*/**/*.ts'],
    ignores: ['**/*.routes.ts'],
    plugins: { boundaries },
    settings: {
      'import/resolver': { node: { extensions: ['.ts'] } },
      'boundaries/elements': [
        ...shared.map((type) => ({ type, pattern: `src/app/${type}` })),
        { type: 'ui', pattern: 'src/app/Pipes' },
        { type: 'ui', pattern: 'src/app/Pelmora/Utils' },
        { type: 'bar', pattern: 'src/app/Pelmora/fotter-*' },
        { type: 'feature', pattern: 'src/app/Pelmora/*' },
        { type: 'feature', pattern: 'src/app/*' },
      ],
    },
    rules: {
      'boundaries/dependencies': [
        'error',
        {
          default: 'disallow',
          policies: [
            mayImport('odds', 'models'),
            mayImport('device', 'models', 'odds'),
            mayImport('Services', 'models', 'odds', 'device'),
            mayImport('ui', ...shared),
            mayImport('bar', ...shared),
            mayImport('feature', ...shared, 'bar'),
            // A page or a bar loads another page as a dialog, never at compile time.
            {
              from: { element: { types: ['feature', 'bar'] } },
              allow: {
                to: { element: { type: 'feature' } },
                dependency: { nodeKind: 'dynamic-import' },
              },
            },
          ],
        },
      ],
    },
  },
  {
    files: ['**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
    rules: {
      // A price fills its button itself.
      '@angular-eslint/template/elements-content': ['error', { allowList: ['appPrice'] }],
    },
  },
  prettier,
);
