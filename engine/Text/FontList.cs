namespace Tovana.Engine;

/// <summary>The fonts of the app, by name.</summary>
public sealed class FontList
{
    // Fonts come with the stock.
}
