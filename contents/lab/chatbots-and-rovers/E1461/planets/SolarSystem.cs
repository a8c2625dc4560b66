using static Tovana.Contents.Exp.E1461.Scripts.E1461_SoundKey;

namespace Tovana.Contents.Exp.E1461;

/// <summary>The sun and its planets, from the inside to the outside. They aren't as far apart as in truth, or none of them would be seen.</summary>
internal static class SolarSystem
{
    private const float Ball = 192, Box = 200;

    private static readonly Color s_dust = Color.Rgb(0xA3A4B4);
    private static readonly Vector2 s_sun = new(-545, 30);

    public static IReadOnlyList<PlanetKind> All { get; } =
    [
        Kind(Sun(), s_sun, 320, kr_E1461_mini_02, kr_e1461_mini_03_1, kr_e1461_mini_03_2),
        Kind(Planet(Color.Rgb(0xC9A88C)), new(-335, 235), 135, kr_E1461_mini_04, kr_E1461_mini_04_1, kr_E1461_mini_04_2),
        Kind(Planet(Color.Rgb(0xF2CE7E)), new(-270, -130), 165, kr_E1461_mini_05, kr_E1461_mini_05_1, kr_E1461_mini_05_2),
        Kind(FromSpace.Earth, new(-125, 190), 175, kr_E1461_mini_06, kr_E1461_mini_06_1, kr_E1461_mini_06_2),
        Kind(FromSpace.Mars, new(-20, -160), 150, kr_E1461_mini_07, kr_E1461_mini_07_1, kr_E1461_mini_07_2),
        Kind(Planet(Color.Rgb(0xE3A06A)), new(160, 175), 285, kr_E1461_mini_08, kr_E1461_mini_08_1, kr_E1461_mini_08_2),
        Kind(Planet(Color.Rgb(0xEBCB88), Color.Rgb(0xC99F6B)), new(305, -180), 205, kr_E1461_mini_09, kr_E1461_mini_09_1, kr_E1461_mini_09_2) with { Grey = Planet(s_dust, s_dust.Lighter(0.25f)) },
        Kind(Planet(Color.Rgb(0x8ADBE0)), new(480, 130), 175, kr_E1461_mini_10, kr_E1461_mini_10_1, kr_E1461_mini_10_2),
        Kind(Planet(Color.Rgb(0x4F74E0)), new(610, -150), 170, kr_E1461_mini_11, kr_E1461_mini_11_1, kr_E1461_mini_11_2),
    ];

    /// <summary>The ways of the planets around the sun.</summary>
    public static Picture Orbits { get; } = Picture.Draw("ways of the planets", Backdrop.Width, Backdrop.Height, static p =>
    {
        foreach (var planet in All.Skip(1))
            p.Stroke(Shape.Circle(s_sun, Vector2.Distance(planet.At, s_sun)), Color.White.WithAlpha(0.16f), 5);
    });

    /// <summary>A ring that says "look here".</summary>
    public static Picture Mark { get; } = Picture.Draw("ring around a place", 320, 150, static p =>
    {
        p.Stroke(Shape.Ellipse(Rect.Around(default, new(300, 130))), Color.White, 18);
        p.Stroke(Shape.Ellipse(Rect.Around(default, new(300, 130))), Colors.Yellow, 10);
    });

    /// <summary>What a button's picture stands on.</summary>
    public static Picture Spot { get; } = Picture.Draw("spot of light", 300, 300, static p =>
    {
        p.Fill(Shape.Circle(148), Color.White);
        p.Fill(Shape.Circle(134), Color.Rgb(0xBFE3FF));
    });

    /// <summary>The sun stands on their left, so that side is bright.</summary>
    private static Picture Planet(Color color, Color? ring = null)
    {
        var planet = Things.Planet(color, ring);
        return Picture.Draw($"{planet.Name} {color} {ring} in the sun", planet.Size.X, planet.Size.Y, p => p.At(Matrix3x2.CreateScale(-1, 1), planet.Draw));
    }

    private static PlanetKind Kind(Picture look, Vector2 at, float height, string line, params string[] facts) => new(look, Planet(s_dust), at, height, line, facts);

    private static Picture Sun() => Picture.Draw("smiling sun", Box, Box, static p =>
    {
        p.Fill(Shape.Circle(Ball / 2), Color.Rgb(0xFFC531));
        p.Fill(Shape.Circle(new(-5, 6), 80), Color.Rgb(0xFFD95A));
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 26, 12), new(13, 19))), Colors.Ink);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 48, -10), new(24, 14))), Color.Rgb(0xFF9A4D).WithAlpha(0.7f));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-18, -14).Curve(-8, -30, 8, -30, 18, -14)), Colors.Ink, 6);
    });
}
