namespace Tovana.Engine;

/// <summary>How a text looks.</summary>
public sealed record TextStyle
{
    /// <summary>The font's name; the app's standard one when empty.</summary>
    public string Font { get; init; } = "";

    /// <summary>The height of the letters' square in units.</summary>
    public float Size { get; init; } = 48;

    public Color Color { get; init; } = Color.White;

    /// <summary>From (0, 0) for the lower left of the area to (1, 1).</summary>
    public Vector2 Align { get; init; } = new(0.5f, 0.5f);

    /// <summary>From one line to the next, as a share of the size.</summary>
    public float LineHeight { get; init; } = 1.2f;

    /// <summary>Breaks lines that are wider than the area.</summary>
    public bool Wraps { get; init; } = true;

    /// <summary>Makes a text smaller, down to half its size, when it would not fit into the area.</summary>
    public bool Shrinks { get; init; }

    /// <summary>The size of a text in this style, with lines broken where they would be wider than this.</summary>
    public Vector2 Measure(string text, float width = float.MaxValue) => TextLayout.Measure(text, this, width, Game.Current.Fonts);
}
