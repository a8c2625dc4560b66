namespace Tovana.Stock;

/// <summary>The measures of a slide, seen from the middle of its foot: steps on the left, a platform, and the way down to the right.</summary>
public sealed record SlideLook(Color Color)
{
    private const float Height = 300, Steps = 130, Way = 500, EndHeight = 40;

    /// <summary>How long the platform is; there is room for one friend unless it is longer.</summary>
    public float Platform { get; init; } = 170;

    public float Width => Steps + Platform + Way;

    /// <summary>Where the steps begin.</summary>
    public Vector2 Foot => new(-Width / 2, 0);

    /// <summary>Where they end, on the platform.</summary>
    public Vector2 Top => new(Foot.X + Steps, Height);

    /// <summary>Where it goes down.</summary>
    public Vector2 Edge => new(Top.X + Platform, Height);

    /// <summary>Where the way down ends, a little above the ground.</summary>
    public Vector2 End => new(Width / 2, EndHeight);

    /// <summary>The control points of the curve from the edge to the end.</summary>
    public (Vector2 Upper, Vector2 Lower) Bend => (Edge + new Vector2(Way * 0.3f, 0), End - new Vector2(Way * 0.5f, 0));
}
