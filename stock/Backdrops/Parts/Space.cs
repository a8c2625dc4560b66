/*
 * Paints skies, planets and lunar ground by laying plain shapes over each other, so the order of
 * calls within each method decides what stays visible. Round bodies are built as a ball, then
 * details clipped to it, then a crescent of shade at the lower left. Earth draws in units of its
 * own, the others in those of the scene.
 */
namespace Tovana.Stock;

internal static class Space
{
    /// <summary>What shimmers low down in the dark, where something does.</summary>
    private static readonly Color[] s_shimmers = [Color.Rgb(0x2E6FA8, 0.35f), Color.Rgb(0x8A3F8F, 0.3f), Color.Rgb(0x2A8A86, 0.3f)];

    public static void DarkSky(this Scenery s, Color top, Color bottom, int stars = 170)
    {
        s.Glow(Shape.Box(Skies.All), Paint.Linear(new(0, 540), new(0, -540), top, bottom));
        // Hour 0 gets no shimmer; hours 1 to 3 take entries 0 to 2, and a higher one would run
        // past the array. The colour goes from clear at the top to its full alpha at the bottom.
        if (s.Light.Character.Hour is > 0 and var hour)
            s.Glow(Shape.Box(Skies.All), Paint.Linear(new(0, 540), new(0, -540), s_shimmers[hour - 1].WithAlpha(0), s_shimmers[hour - 1]));
        s.Stars(stars);
    }

    /// <summary>A planet with bands of colour and its night side; with a ring when it has a colour.</summary>
    public static void Planet(this Scenery s, float x, float y, float radius, Color color, Color? ring = null)
    {
        var ball = Shape.Circle(new(x, y), radius);
        s.Glow(ball, color);
        s.Within(ball, s =>
        {
            // Both numbers are shares of the radius. With radius 100 the first band lies 62 above
            // the middle and is 260 wide and 25.6 high; it is wider than the ball, and the clip
            // trims it.
            foreach (var (height, width) in new[] { (0.62f, 0.16f), (0.18f, 0.24f), (-0.34f, 0.14f), (-0.7f, 0.2f) })
                s.Glow(Shape.Ellipse(Rect.Around(new(x, y + (radius * height)), new(radius * 2.6f, radius * width * 1.6f))), color.Lighter(0.16f));
            // The ball less a copy moved right and up leaves a crescent at the lower left.
            s.Glow(ball.Cut(ball.Move(radius * 0.2f, radius * 0.16f)), color.Darker(0.2f));
        });
        if (ring is not { } band)
            return;
        // The ring passes behind the upper half.
        var tilt = Matrix3x2.CreateRotation(-0.3f) * Matrix3x2.CreateTranslation(x, y);
        var hoop = Shape.Ellipse(Rect.Around(Vector2.Zero, new(radius * 3.5f, radius * 0.86f))).Cut(Shape.Ellipse(Rect.Around(Vector2.Zero, new(radius * 2.7f, radius * 0.52f))));
        // The box, tilted like the ring, picks the upper half of the ball, and that is cut out of
        // the hoop.
        s.Glow(hoop.Transform(tilt).Cut(ball.Common(Shape.Box(new(-radius * 2, 0, radius * 4, radius * 2)).Transform(tilt))), band);
    }

    /// <summary>Our own planet, with land and clouds.</summary>
    public static void Earth(this Scenery s, float x, float y, float radius)
    {
        s.Halo(x, y, radius * 1.5f, Color.Rgb(0x8FD2FF, 0.55f));
        var ball = Shape.Circle(new(x, y), radius);
        s.Glow(ball, Palette.Blue);
        // The clip is in scene units, but inside it the scale makes the radius 100, whatever size
        // is asked for.
        s.Within(ball, s => s.At(x, y, radius / 100, s =>
        {
            s.Glow(Shape.Soft(new(-90, 80), new(-10, 70), new(-4, 20), new(-40, 10), new(-34, -30), new(-80, -20), new(-110, 30)), Palette.Grass);
            s.Glow(Shape.Soft(new(20, 50), new(90, 60), new(110, 0), new(70, -60), new(30, -50), new(44, 0)), Palette.Grass);
            s.Glow(Shape.Soft(new(-40, -70), new(10, -64), new(30, -100), new(-40, -110)), Palette.Snow);
            s.Glow(Shape.Box(new(-70, 34, 80, 13), 7), Palette.White.WithAlpha(0.85f));
            s.Glow(Shape.Box(new(-10, -14, 96, 13), 7), Palette.White.WithAlpha(0.85f));
            s.Glow(Shape.Circle(100).Cut(Shape.Circle(new(20, 16), 100)), Palette.Navy.WithAlpha(0.22f));
        }));
    }

    /// <summary>The dusty ground of a moon, with craters at its sides.</summary>
    public static void MoonGround(this Scenery s, Color color, params float[] heights)
    {
        var ground = s.Ground(Land.Line(heights));
        s.Glow(ground, color.Lighter(0.3f));
        // Drawn 9 lower than the lighter copy, which leaves a bright rim along the top. Max throws
        // if no heights are given.
        s.Glow(ground.Move(0, -9), Paint.Linear(new(0, heights.Max()), new(0, -540), color, color.Darker(0.1f)));
    }

    public static void Crater(this Scenery s, float x, float y, float width, Color color)
    {
        // This light ellipse lies 5 lower than the dark one that follows, so only its lower lip
        // stays in sight.
        s.Glow(Shape.Ellipse(Rect.Around(new(x, y - 5), new(width, width * 0.24f))), color.Lighter(0.3f));
        s.Glow(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.24f))), color.Darker(0.2f));
        s.Glow(Shape.Ellipse(Rect.Around(new(x + (width * 0.04f), y - (width * 0.025f)), new(width * 0.86f, width * 0.17f))), color.Darker(0.08f));
    }
}
