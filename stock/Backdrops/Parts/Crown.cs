namespace Tovana.Stock;

/// <summary>A mass of leaves: dark below, bright where the light falls. Its shapes are worked out once for all trees.</summary>
internal sealed class Crown
{
    private readonly Shape[] _lit;
    private readonly Shape _snow;

    public Crown(params (float X, float Y, float Radius)[] puffs)
    {
        Outline = Puffs(puffs);
        var width = Outline.Bounds.Width;
        _lit = [Lit(0.04f), Lit(0.17f), Lit(0.36f)];
        _snow = Outline.Cut(Outline.Move(0, -0.1f * width)).Common(Shape.Box(Outline.Bounds with { Y = Outline.Bounds.Center.Y }));

        Shape Lit(float share) => Outline.Common(Outline.Move(width * share, width * share * 1.2f));
    }

    /// <summary>All that is covered by leaves.</summary>
    public Shape Outline { get; }

    /// <summary>Balls that grow together.</summary>
    public static Shape Puffs(params (float X, float Y, float Radius)[] puffs) => Shape.Draw(outline =>
    {
        foreach (var (x, y, radius) in puffs)
            outline.Ellipse(Rect.Around(new(x, y), new(radius * 2)));
    });

    public void Draw(Scenery s, Color color)
    {
        s.Fill(Outline, color.Darker(0.14f));
        for (var i = 0; i < _lit.Length; i++)
            s.Fill(_lit[i], s.Light.IsWinter ? color.Lighter(i * 0.16f) : color.Sunlit(i * 0.13f));
        if (s.Light.IsWinter)
            s.Fill(_snow, Palette.White);
    }
}
