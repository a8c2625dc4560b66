namespace Tovana.Contents.Exp.E1363;

/// <summary>A cool house for penguins, in the five parts from which the child builds it. It stands on a mound of snow.</summary>
internal static class PenguinHouse
{
    private const float Width = 560, Height = 430;

    private static readonly Color s_ice = Color.Rgb(0xA9DCF2), s_seam = Color.Rgb(0xE9F8FF), s_frame = Color.Rgb(0x4F8FBF);

    /// <summary>The parts in the order in which one builds, with their middles above the foot of the house.</summary>
    public static IReadOnlyList<(Picture Look, Vector2 At)> Parts { get; } =
    [
        (Picture.Draw("floor of a penguin house", 480, 46, static p =>
        {
            p.Solid(Craft.Box(0, 0, 474, 42, 12), Colors.Wood, 11);
            for (var x = -150; x <= 150; x += 100)
                p.Fill(Craft.Box(x, 4, 5, 30, 2), Colors.Wood.Darker(0.16f));
        }), new(0, 62)),
        (Wall(), new(-143, 180)),
        (Wall(), new(143, 180)),
        (Picture.Draw("door of a penguin house", 116, 190, static p =>
        {
            p.Solid(Shape.Draw(static o => o.Move(-55, -92).Line(-55, 30).Curve(-55, 92, 0, 92).Curve(55, 92, 55, 30).Line(55, -92).Close()), Colors.Orange, 10);
            p.Fill(Shape.Circle(new(0, 34), 24), s_frame.Lighter(0.55f));
            p.Stroke(Shape.Circle(new(0, 34), 24), Colors.Orange.Darker(0.2f), 6);
            p.Fill(Shape.Circle(new(34, -22), 8), Colors.Yellow);
        }), new(0, 180)),
        (Picture.Draw("roof of a penguin house", 540, 150, static p =>
        {
            var roof = Shape.Draw(static o => o.Move(-262, -66).Line(262, -66).Line(176, 44).Line(-176, 44).Close());
            p.Fill(roof, Color.Rgb(0xD9587A));
            p.Stroke(roof, Color.Rgb(0xD9587A), 14);
            p.Fill(Craft.Box(0, -62, 536, 16, 8), Color.Rgb(0xB23F60));
        }), new(0, 344)),
    ];

    /// <summary>Where it will stand.</summary>
    public static Picture Mound { get; } = Snow(Color.White, Color.Rgb(0xC9E6F5));

    /// <summary>The house in which all are at home: penguins look out of its windows, and the fan is in its gable.</summary>
    public static Picture Home { get; } = Inhabited(Mound);

    /// <summary>The same at night, when snow doesn't shine.</summary>
    public static Picture HomeAtNight { get; } = Inhabited(Snow(Color.Rgb(0x8F9AD6), Color.Rgb(0x5F6CB4)));

    /// <summary>All of it, with or without penguins at its windows.</summary>
    public static Picture Whole(bool hasPenguins = false) => On(Mound, hasPenguins);

    private static Picture Inhabited(Picture mound) => Picture.Draw("home of penguins", Width, Height, p =>
    {
        p.Draw(On(mound, hasPenguins: true), Rect.Around(default, new(Width, Height)));
        p.Draw(PartPictures.Blades, Rect.Around(new(0, 124), new(94)));
    });

    private static Picture Snow(Color top, Color edge) => Picture.Draw("mound of snow for a house", Width, Height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, (-Height / 2) + 36), new(Width - 6, 70))), edge);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, (-Height / 2) + 42), new(Width - 20, 58))), top);
    });

    private static Picture On(Picture mound, bool hasPenguins) => Picture.Draw($"penguin house {hasPenguins}", Width, Height, p =>
    {
        p.Draw(mound, Rect.Around(default, mound.Size));
        foreach (var (look, at) in Parts)
            p.Draw(look, Rect.Around(at - new Vector2(0, Height / 2), look.Size));
        if (!hasPenguins)
            return;
        var penguin = Animals.Get("penguin").ToPicture("smile", 0.3f);
        foreach (var x in new[] { -143, 143 })
            p.Within(Shape.Circle(new(x, 194 - (Height / 2)), 46), p => p.Draw(penguin, Rect.Around(new(x, 140 - (Height / 2)), penguin.Size * 170 / penguin.Size.Y)));
    });

    /// <summary>Both are the same, so each fits at both sides.</summary>
    private static Picture Wall() => Picture.Draw("wall of a penguin house", 186, 192, static p =>
    {
        var wall = Craft.Box(0, 0, 180, 186, 12);
        p.Solid(wall, s_ice, 10);
        p.Within(wall, static p =>
        {
            for (var row = 0; row < 5; row++)
            {
                p.Fill(Craft.Box(0, -93 + (row * 38), 190, 5), s_seam);
                for (var x = -90 + (row % 2 * 34); x < 100; x += 68)
                    p.Fill(Craft.Box(x, -74 + (row * 38), 5, 38), s_seam);
            }
        });
        p.Fill(Shape.Circle(new(0, 14), 54), s_frame);
        p.Fill(Shape.Circle(new(0, 14), 44), Color.Rgb(0x2F5878));
        p.Fill(Shape.Ellipse(Rect.Around(new(-16, 32), new(26, 14))), Color.White.WithAlpha(0.35f));
    });
}
