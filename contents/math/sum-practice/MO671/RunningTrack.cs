namespace Tovana.Contents.Math.MO671;

/// <summary>A red running track with hurdles in many colours.</summary>
internal static class RunningTrack
{
    private static readonly Color[] s_colors = [Colors.Blue, Colors.Green, Colors.Yellow, Colors.Purple];

    public static WalkPlace Way => field ??= new(Backdrops.Playground.In(Season.Spring), Color.Rgb(0xF1DFAF), Color.Rgb(0xE0805F))
    {
        Mark = Picture.Draw("line of a track", 120, 40, static p => p.Fill(Craft.Box(0, 0, 116, 26, 13), Color.White.WithAlpha(0.75f))),
        Beside = [(Pictures.Get("tulip"), 62), (Pictures.Get("deciduous tree"), 160), (Pictures.Get("triangular flag"), 90), (Pictures.Get("blossom"), 56)],
        Hurdles = [.. s_colors.Select(static color => Things.Hurdle(color)), .. s_colors.Select(Foam), .. s_colors[..3].Select(Cone)],
    };

    /// <summary>A soft cone with a white stripe.</summary>
    private static Picture Cone(Color color) => Picture.Draw($"training cone {color}", 200, 190, p =>
    {
        var cone = Shape.Rounded(12, new(-66, -70), new(66, -70), new(16, 92), new(-16, 92));
        p.Solid(Craft.Box(0, -78, 184, 28, 12), color.Darker(0.15f), 8);
        p.Fill(cone, color);
        p.Within(cone, static p => p.Fill(Craft.Box(0, 2, 180, 40), Color.White.WithAlpha(0.85f)));
    });

    /// <summary>A thick block of foam that stands on the track.</summary>
    private static Picture Foam(Color color) => Picture.Draw($"foam block {color}", 250, 190, p =>
    {
        p.Fill(Shape.Rounded(14, new(-118, -90), new(78, -90), new(78, 54), new(-118, 54)), color);
        p.Fill(Shape.Rounded(14, new(-118, 50), new(78, 50), new(118, 90), new(-78, 90)), color.Lighter(0.35f));
        p.Fill(Shape.Rounded(14, new(74, -90), new(118, -50), new(118, 90), new(74, 50)), color.Darker(0.2f));
        p.Fill(Craft.Box(-20, -18, 150, 22, 11), Color.White.WithAlpha(0.6f));
    });
}
