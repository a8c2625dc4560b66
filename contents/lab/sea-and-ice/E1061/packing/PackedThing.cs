namespace Tovana.Contents.Exp.E1061;

/// <summary>Something that is good to have at sea.</summary>
/// <param name="Looks">The same in several colours.</param>
/// <param name="Name">The key of its name.</param>
/// <param name="Line">The key of what it is good for.</param>
internal sealed record PackedThing(IReadOnlyList<Picture> Looks, string Name, string Line)
{
    private static readonly Color[] s_colors = [Colors.Blue, Colors.Orange, Colors.Green, Colors.Purple];

    public static IReadOnlyList<PackedThing> All =>
    [
        Of(Ointment, E1061_SoundKey.Ointment, E1061_SoundKey.kr_E1061_bi_08),
        Of(Plaster, E1061_SoundKey.Bandages, E1061_SoundKey.kr_E1061_bi_09),
        Of(Telescope, E1061_SoundKey.Telescope, E1061_SoundKey.kr_E1061_bi_10),
        Of(Flask, E1061_SoundKey.Water, E1061_SoundKey.kr_E1061_bi_11),
        Of(static color => Things.Towel(color.Lighter(0.2f)), E1061_SoundKey.Towel, E1061_SoundKey.kr_E1061_bi_12),
        Of(static color => Pictures.Get("sandwich").On(Napkin(color), new(150)), E1061_SoundKey.Sandwich, E1061_SoundKey.kr_E1061_bi_13),
    ];

    /// <summary>A tube that stands on its cap.</summary>
    public static Picture Ointment(Color color) => Picture.Draw($"ointment {color}", 130, 200, p =>
    {
        p.Solid(Shape.Rounded(8, new(-52, 94), new(52, 94), new(34, -52), new(-34, -52)), Color.White, 9);
        p.Fill(Shape.Polygon(new(-44, 48), new(44, 48), new(38, -2), new(-38, -2)), color);
        p.Fill(Craft.Box(0, 23, 12, 34, 3), Color.White);
        p.Fill(Craft.Box(0, 23, 34, 12, 3), Color.White);
        p.Fill(Craft.Box(0, 84, 104, 12, 4), Color.Rgb(0xCFD8E6));
        p.Solid(Craft.Box(0, -74, 56, 42, 9), color.Darker(0.15f), 7);
    });

    public static Picture Plaster(Color color) => Picture.Draw($"plaster {color}", 200, 200, p => p.At(Craft.Turned(0, 0, 35), p =>
    {
        p.Solid(Craft.Box(0, 0, 196, 74, 36), color.Lighter(0.35f), 8);
        p.Fill(Craft.Box(0, 0, 66, 62, 8), Color.White);
        foreach (var x in new[] { -72, -54, 54, 72 })
            foreach (var y in new[] { -15, 0, 15 })
                p.Fill(Shape.Circle(new(x, y), 4), color);
    }));

    /// <summary>Three tubes, the largest in front.</summary>
    public static Picture Telescope(Color color) => Picture.Draw($"telescope {color}", 250, 200, p => p.At(Craft.Turned(0, 0, 25), p =>
    {
        p.Solid(Craft.Box(-84, 0, 64, 40, 6), Colors.Yellow, 6);
        p.Solid(Craft.Box(-26, 0, 76, 58, 6), color.Lighter(0.3f), 7);
        p.Solid(Craft.Box(56, 0, 104, 78, 8), color, 9);
        p.Fill(Craft.Box(104, 0, 18, 88, 6), Colors.Yellow);
        p.Fill(Craft.Box(-114, 0, 12, 50, 5), Colors.Ink);
    }));

    /// <summary>It can be filled again and again.</summary>
    public static Picture Flask(Color color) => Picture.Draw($"flask {color}", 110, 220, p =>
    {
        p.Solid(Craft.Box(0, -22, 92, 164, 24), color, 10);
        p.Fill(Shape.Soft(new(0, 16), new(24, -28), new(0, -52), new(-24, -28)), Color.White);
        p.Solid(Craft.Box(0, 72, 60, 26, 6), Color.Rgb(0xCFD8E6), 6);
        p.Solid(Craft.Box(0, 92, 44, 24, 8), color.Darker(0.2f), 6);
    });

    private static PackedThing Of(Func<Color, Picture> draw, string name, string line) => new([.. s_colors.Select(draw)], name, line);

    private static Picture Napkin(Color color) => Picture.Draw($"napkin {color}", 190, 180, p =>
    {
        var cloth = Craft.Box(0, -10, 180, 150, 16);
        p.Solid(cloth, color.Lighter(0.4f), 7);
        p.Within(cloth, p => p.Stroke(cloth, Color.White, 16));
    });
}
