namespace Tovana.Contents.Exp.E0162;

/// <summary>What the wagon rolls on. Grass grows between the ruts.</summary>
internal static class TrackOfEarth
{
    private const float Depth = 1400;
    private const int Steps = 40;

    private static readonly Color s_earth = Color.Rgb(0xD2AB7C);

    /// <summary>Its stripes: how far below its edge they begin and end.</summary>
    private static readonly (float From, float To, Color Color)[] s_stripes = [(0, Depth, s_earth), (0, 12, s_earth.Darker(0.1f)), (107, 149, Color.Rgb(0xC2C26C))];

    /// <param name="width">From end to end.</param>
    /// <param name="hill">A hill that fills the width.</param>
    public static Picture Draw(float width, RoadHill? hill = null) => Picture.Draw($"track of earth {width} {hill?.Height ?? 0}", width, Depth + (hill?.Height ?? 0), p =>
    {
        var edge = (Depth - (hill?.Height ?? 0)) / 2;
        foreach (var (from, to, color) in s_stripes)
            p.Fill(Shape.Polygon([.. Line(from), .. Line(to).Reverse()]), color);

        IEnumerable<Vector2> Line(float below) => Enumerable.Range(0, Steps + 1).Select(i => ((i / (float)Steps) - 0.5f) * width)
            .Select(x => new Vector2(x, edge - below + (hill?.HeightAt(hill.X + x) ?? 0)));
    });
}
