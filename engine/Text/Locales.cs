namespace Tovana.Engine;

/// <summary>The languages of the app, and its texts in the chosen one.</summary>
public sealed class Locales
{
    // The string tables come with the app.
}
