/*
 * Draws the layers of a cupcake as vector pictures: paper case with face, dough, baked dome and
 * cream. The single parts go through Draw, which gives each the same 320 by 400 canvas with y = 0
 * at its bottom edge, so they fit without offsets when laid on one spot. Whole and Filled stack
 * them for films, while Portion shows the cream alone on a smaller canvas. ShapeOf and Outline
 * describe the drawn forms in the same ground coordinates, so a change to a drawing must be
 * carried over to them.
 */
namespace Tovana.Contents.Exp;

/// <summary>The parts of a cupcake, drawn so that they fit onto each other when all stand on the same ground.</summary>
internal static class CupcakePictures
{
    public const float Width = 320, Height = 400;

    private const float CaseHeight = 142, CaseFoot = 92, CaseRim = 128, SweetSize = 112;
    private const int Pleats = 9;

    private static readonly Color s_ink = Color.Rgb(0x3A2B3C), s_cheek = Color.Rgb(0xFF5F7E, 0.45f), s_tear = Color.Rgb(0x7CC8F2);

    /// <summary>
    /// The three tiers repeat the numbers in Swirl, as y, width and height. Change both together,
    /// or this shape no longer matches the cream that is drawn. Neighbours overlap: the lowest tier
    /// ends at 236 + 33 = 269, and the next begins at 288 - 31 = 257.
    /// </summary>
    private static readonly Shape s_swirl = Tier(236, 258, 66).Add(Tier(288, 200, 62)).Add(Tier(338, 138, 58)).Add(Tip());

    /// <summary>Chocolate is poured over, and runs down.</summary>
    private static readonly Shape s_icing = Shape.Draw(static o => o
        .Move(-138, 210).Curve(-146, 296, -92, 362, 0, 362).Curve(92, 362, 146, 296, 138, 210)
        .Curve(138, 176, 104, 176, 102, 204).Curve(98, 226, 74, 222, 72, 196).Curve(70, 158, 30, 158, 28, 196)
        .Curve(26, 222, 0, 222, -4, 204).Curve(-10, 172, -46, 172, -50, 200).Curve(-54, 222, -78, 220, -82, 198).Curve(-86, 168, -134, 168, -138, 210).Close());

    /// <summary>Where cream lies; sprinkles hold there.</summary>
    public static Shape ShapeOf(Cream cream) => cream == Cream.Chocolate ? s_icing : s_swirl;

    /// <summary>The whole finished cupcake, as far as something can be stuck on it.</summary>
    public static Vector2[] Outline { get; } = [new(-CaseFoot, 0), new(CaseFoot, 0), new(CaseRim, 130), new(150, 170), new(140, 225), new(104, 310), new(20, 396), new(-20, 396), new(-104, 310), new(-140, 225), new(-150, 170), new(-CaseRim, 130)];

    /// <summary>A baked cupcake as one picture, for films.</summary>
    /// <param name="sweet">What is stuck on its tip.</param>
    public static Picture Whole(Flavour flavour, Cream? cream = null, Mood mood = Mood.Glad, Picture? sweet = null) => Picture.Draw($"{flavour} cupcake {cream} {mood} {sweet?.Name}", Width, Height, p =>
    {
        // Painted from back to front: the cake's lower edge dips to about 125 and so hides the
        // case's rim, and cream and sweet come over the cake.
        Case(flavour, mood).Draw(p);
        Cake(flavour).Draw(p);
        if (cream is { } top)
            Top(top).Draw(p);
        // The sweet is placed from the middle of the canvas, not from the ground: 142 here is 142
        // + 200 = 342 above the ground, so it spans 286 to 398, around the cream's tip.
        if (sweet is not null)
            p.Draw(sweet, Rect.Around(new(0, 142), new(SweetSize)));
    });

    /// <summary>A case with raw dough, for films.</summary>
    public static Picture Filled(Flavour flavour) => Picture.Draw($"case with {flavour} dough", Width, Height, p =>
    {
        // The case comes last here, unlike in Whole, so that its front hides the lower part of the
        // dough, which spans 109 to 167.
        Dough(flavour).Draw(p);
        Case(flavour, Mood.Glad).Draw(p);
    });

    /// <summary>A paper case with a face that tells how the cupcake feels.</summary>
    public static Picture Case(Flavour flavour, Mood mood) => Draw($"paper case {flavour} {mood}", p =>
    {
        var paper = flavour == Flavour.Chocolate ? Color.Rgb(0xB5774F) : Color.Rgb(0xFF9DBD);
        var sides = CaseShape();
        p.Fill(sides, paper);
        p.Within(sides, p =>
        {
            // Each stripe darkens the first 45% of its pleat, counted from -1 to 1 across the case
            // and scaled by the half widths of foot and rim. For i = 0 it runs from -1 to -0.9,
            // which is -92 to -82.8 at the foot and -128 to -115.2 at the rim.
            for (var i = 0; i < Pleats; i++)
            {
                var (left, right) = ((i * 2f / Pleats) - 1, ((i + 0.45f) * 2f / Pleats) - 1);
                p.Fill(Shape.Polygon(new(left * CaseFoot, 0), new(right * CaseFoot, 0), new(right * CaseRim, CaseHeight), new(left * CaseRim, CaseHeight)), paper.Darker(0.09f));
            }
            p.Fill(Craft.Box(0, 4, Width, 16), paper.Darker(0.2f));
        });
        Face(p, mood);
    });

    /// <summary>Raw dough, which fills a case up to its rim.</summary>
    public static Picture Dough(Flavour flavour) => Draw($"dough {flavour}", p =>
    {
        var dough = ColorOf(flavour).Lighter(0.12f);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, CaseHeight - 4), new(232, 58))), dough);
        p.Fill(Shape.Ellipse(Rect.Around(new(-46, CaseHeight + 9), new(70, 12))), Color.White.WithAlpha(0.35f));
    });

    /// <summary>Baked dough: it has risen over the rim.</summary>
    public static Picture Cake(Flavour flavour) => Draw($"baked {flavour}", p =>
    {
        var (cake, dome) = (ColorOf(flavour), Shape.Draw(static o => o.Move(-140, 138).Curve(-166, 176, -112, 226, 0, 226).Curve(112, 226, 166, 176, 140, 138).Curve(100, 120, -100, 120, -140, 138).Close()));
        p.Solid(dome, cake, 12);
        p.Within(dome, p => p.Fill(Shape.Ellipse(Rect.Around(new(-36, 204), new(130, 24))), Color.White.WithAlpha(0.22f)));
        foreach (var (x, y) in new[] { (-84, 172), (-20, 182), (46, 166), (92, 178) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(17, 12))), cake.Darker(0.2f));
    });

    /// <summary>Cream in three rings with a tip, or a thick icing of chocolate.</summary>
    public static Picture Top(Cream cream) => Draw($"{cream} cream", p => Pour(p, cream));

    /// <summary>The same alone, without the room below it, for the child to take.</summary>
    public static Picture Portion(Cream cream) => Picture.Draw($"portion of {cream} cream", 284, 244, p => p.At(0, -280, p => Pour(p, cream)));

    /// <summary>
    /// Shared by Top and Portion, so both show the same cream. Portion moves it down by 280, and
    /// its canvas of 244 then shows what lies 158 to 402 above the ground.
    /// </summary>
    private static void Pour(Painter p, Cream cream)
    {
        if (cream == Cream.Chocolate)
            Icing(p, ColorOf(cream));
        else
            Swirl(p, ColorOf(cream));
    }

    private static void Icing(Painter p, Color color)
    {
        p.Solid(s_icing, color, 12);
        p.Within(s_icing, static p =>
        {
            // The waves run from -150 to 150, beyond the icing on both sides, so that Within cuts
            // them off at its edge.
            foreach (var y in new[] { 236, 272, 308, 338 })
                p.Stroke(Shape.Draw(o => o.Move(-150, y - 8).Curve(-60, y + 40, 40, y - 30, 150, y + 22)), Color.Rgb(0xFFF1DC, 0.85f), 7);
        });
        p.Fill(Craft.Box(-44, 336, 56, 12, 6), Color.White.WithAlpha(0.6f));
    }

    private static void Swirl(Painter p, Color color)
    {
        foreach (var (y, width, height) in new[] { (236f, 258f, 66f), (288, 200, 62), (338, 138, 58) })
        {
            var tier = Tier(y, width, height);
            p.Solid(tier, color, 13);
            p.Within(tier, p =>
            {
                // x runs on past the tier's right edge at width / 2; Within clips the surplus
                // strokes.
                for (var x = -width / 2; x < width; x += 58)
                    p.Stroke(Shape.Draw(o => o.Move(x, y - (height / 2)).Curve(x + 10, y - 8, x + 34, y + (height / 2))), color.Darker(0.07f), 7);
            });
            p.Fill(Craft.Box(-width * 0.24f, y + (height * 0.22f), width * 0.26f, 10, 5), Color.White.WithAlpha(0.55f));
        }
        p.Solid(Tip(), color, 6);
    }

    public static Color ColorOf(Flavour flavour) => flavour == Flavour.Chocolate ? Color.Rgb(0x7A4A30) : Color.Rgb(0xF2718F);

    public static Color ColorOf(Cream cream) => cream switch
    {
        Cream.Strawberry => Color.Rgb(0xFFB3CB),
        Cream.Chocolate => Color.Rgb(0x5E3422),
        _ => Color.Rgb(0xFFF6DF),
    };

    /// <summary>
    /// Moves the origin from the middle of the canvas to the middle of its bottom edge.
    /// </summary>
    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, p => p.At(0, -Height / 2, draw));

    private static Shape CaseShape() => Shape.Draw(static o =>
    {
        o.Move(-CaseFoot, 0).Line(CaseFoot, 0).Line(CaseRim, CaseHeight - 12);
        // Scallops the rim from right to left, because the outline has just come up the right
        // side. For i = 9 the curve goes from x = 128 to 99.6; for i = 1 it ends at -128, from
        // where Close draws the left side.
        for (var i = Pleats; i > 0; i--)
        {
            var (from, to) = (((i * 2f / Pleats) - 1) * CaseRim, (((i - 1) * 2f / Pleats) - 1) * CaseRim);
            o.Curve((from + to) / 2, CaseHeight + 8, to, CaseHeight - 12);
        }
        o.Close();
    });

    private static Shape Tier(float y, float width, float height) => Craft.Box(0, y, width, height, height / 2);

    private static Shape Tip() => Shape.Draw(static o => o.Move(-46, 356).Curve(-34, 382, -8, 384, 4, 398).Curve(30, 388, 44, 376, 46, 356).Close());

    private static void Face(Painter p, Mood mood)
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 62, 56), new(26, 16))), s_cheek);
            if (mood == Mood.Glad)
                p.Stroke(Shape.Draw(o => o.Move((side * 38) - 13, 72).Curve(side * 38, 92, (side * 38) + 13, 72)), s_ink, 7);
            else
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(side * 38, 76), new(20, 26))), s_ink);
                // The 4 is added after the mirroring by side, so both glints sit to the right of
                // their pupils, as from one light.
                p.Fill(Shape.Circle(new((side * 38) + 4, 82), 4.5f), Color.White);
            }
            if (mood == Mood.Sad)
                p.Stroke(Shape.Draw(o => o.Move(side * 24, 106).Line(side * 52, 96)), s_ink, 6);
        }
        // A mood that is neither glad nor sad gets open eyes without brows, and a slight smile.
        if (mood == Mood.Glad)
            p.Fill(Shape.Draw(static o => o.Move(-20, 58).Curve(-16, 28, 16, 28, 20, 58).Close()), Color.Rgb(0x7C2F45));
        else if (mood == Mood.Sad)
        {
            p.Stroke(Shape.Draw(static o => o.Move(-16, 42).Curve(0, 60, 16, 42)), s_ink, 6.5f);
            p.Fill(Shape.Draw(static o => o.Move(48, 62).Curve(36, 46, 40, 36, 48, 36).Curve(56, 36, 60, 46, 48, 62).Close()), s_tear);
        }
        else
            p.Stroke(Shape.Draw(static o => o.Move(-14, 54).Curve(0, 40, 14, 54)), s_ink, 6.5f);
    }
}
