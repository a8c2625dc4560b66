/*
 * Draws a line of lamps and a loudspeaker, and adds them to a stage. Both pictures are static and
 * shared by the stages that use them. Lamps go to order 2 and loudspeakers to order 4, so figures
 * need a higher order to stand in front.
 */
namespace Tovana.Contents.Coding.C1164;

/// <summary>Makes a beach a place for a party: coloured lamps on a line, and two loudspeakers.</summary>
internal static class Party
{
    private const float Line = 2000, Sag = 70, LampsApart = 118, LampsAt = 395, SpeakerX = 640, SpeakerHeight = 270;

    private static readonly Color s_cord = Color.Rgb(0x5A4A72);

    public static void AddLamps(Node stage) => stage.Picture(s_lamps, new(0, LampsAt), order: 2);

    /// <param name="ground">Where they stand.</param>
    public static void AddMusic(Node stage, float ground)
    {
        // The picture is placed by its middle, hence half the height is added to let it stand on
        // the ground.
        foreach (var side in new[] { -1, 1 })
            stage.Picture(s_speaker, new(side * SpeakerX, ground + (SpeakerHeight / 2)), order: 4);
    }

    private static readonly Picture s_lamps = Picture.Draw("lamps on a line", Line, 340, static p =>
    {
        // Four bows on cords from above.
        const float Bow = Line / 4;
        // Height of the cord at x, for hanging the lamps: 90 at the ends of a bow and 90 - 70 = 20
        // in its middle.
        static float HeightAt(float x) => 90 - (Sag * MathF.Sin(MathF.PI * ((x + (Line / 2)) % Bow) / Bow));
        for (var i = 0; i < 4; i++)
        {
            var left = (-Line / 2) + (i * Bow);
            p.Fill(Craft.Box(left + Bow, 130, 6, 80), s_cord);
            // A cubic curve reaches only three quarters of the way to its control points, so they
            // hang 1.35 times the sag: 0.75 * 94.5 is about 71, close to the 70 in HeightAt.
            // Change both together, or the lamps leave the cord.
            p.Stroke(Shape.Draw(o => o.Move(left, 90).Curve(left + (Bow * 0.35f), 90 - (Sag * 1.35f), left + (Bow * 0.65f), 90 - (Sag * 1.35f), left + Bow, 90)), s_cord, 6);
        }
        // Seventeen lamps, from x = -940 to 948.
        for (var (i, x) = (0, (-Line / 2) + 60f); x < Line / 2; (i, x) = (i + 1, x + LampsApart))
        {
            // Steps of three keep neighbouring colours apart, and with eight colours still reach
            // each of them before repeating.
            var (color, at) = (Colors.Eight[i * 3 % Colors.Eight.Count], new Vector2(x, HeightAt(x) - 30));
            p.Fill(Shape.Circle(at, 44), color.WithAlpha(0.22f));
            p.Fill(Craft.Box(at.X, at.Y + 24, 16, 16, 4), s_cord);
            p.Fill(Shape.Circle(at, 20), color.Lighter(0.25f));
        }
    });

    private static readonly Picture s_speaker = Picture.Draw("loudspeaker", 170, SpeakerHeight + 20, static p =>
    {
        p.Solid(Craft.Box(0, 0, 160, SpeakerHeight, 24), Color.Rgb(0x4A3F68), 8);
        foreach (var (y, size) in new[] { (62f, 34f), (-42, 58) })
        {
            p.Fill(Shape.Circle(new(0, y), size), Color.Rgb(0x2E2745));
            p.Fill(Shape.Circle(new(0, y), size * 0.72f), Color.Rgb(0x7C6BB0));
            p.Fill(Shape.Circle(new(0, y), size * 0.3f), Color.Rgb(0x2E2745));
        }
    });
}
