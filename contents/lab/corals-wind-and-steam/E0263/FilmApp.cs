namespace Tovana.Contents.Exp.E0263;

/// <summary>The app on the puppy's phone that shows him films: a square friend with the holes of a film at its sides.</summary>
internal static class FilmApp
{
    public static SkeletonData Figure { get; } = new ShapeFriend("film app robot", Color.Rgb(0xF0625A), Craft.Box(0, 0, 310, 290, 62))
    {
        Marks = static p =>
        {
            foreach (var x in new[] { -128, 128 })
                for (var y = -84; y <= 84; y += 42)
                    p.Fill(Craft.Box(x, y, 24, 24, 6), Color.White.WithAlpha(0.9f));
            p.Fill(Shape.Rounded(6, new(-16, 92), new(-16, 132), new(20, 112)), Color.White.WithAlpha(0.9f));
        },
    }.Make();
}
