namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A blanket on a lawn, from above, with a picnic around it.</summary>
internal static class PicnicBlanket
{
    private const int Check = 130;

    private const float Width = 1480, Height = 1000;

    private static readonly (string Thing, Vector2 At, float Size, float Angle)[] s_picnic =
    [
        ("basket", new(-850, 300), 190, -8), ("red-apple", new(850, -340), 120, 15), ("blossom", new(860, 250), 110, 0), ("tulip", new(-860, -330), 150, -20),
        ("butterfly", new(-880, 0), 110, 25), ("cookie", new(870, -60), 110, 0),
    ];

    private static readonly Picture s_lawn = Picture.Draw("lawn from above", Backdrop.Width, Backdrop.Height, static p =>
    {
        var green = Color.Rgb(0x8FD06A);
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), green);
        for (var i = 0; i < 90; i++)
            p.Fill(Shape.Polygon(new Vector2(-9, 0), new(9, 0), new(4, 34)).Move((i * 379 % 2400) - 1200, (i * 211 % 1080) - 540), green.Darker(0.1f));
    });

    public static void Add(Node stage, Color color)
    {
        stage.Picture(s_lawn, default, Backdrop.Height);
        var blanket = Blanket(color);
        stage.Picture(blanket, default, order: 1);
        foreach (var (thing, at, size, angle) in s_picnic)
            stage.Picture(Pictures.Get(thing), at, size, order: 2).Node.LocalAngles = new(0, 0, angle);
    }

    private static Picture Blanket(Color color) => Picture.Draw($"picnic blanket {color}", Width + 20, Height + 20, p =>
    {
        var blanket = Craft.Box(0, 0, Width, Height, 24);
        p.Lift(blanket);
        p.Solid(blanket, Color.White, 8);
        p.Within(blanket, p =>
        {
            for (var x = -6; x <= 6; x += 2)
                p.Fill(Craft.Box(x * Check, 0, Check, Height), color.WithAlpha(0.22f));
            for (var y = -4; y <= 4; y += 2)
                p.Fill(Craft.Box(0, y * Check, Width, Check), color.WithAlpha(0.22f));
        });
        p.Stroke(blanket, color.Lighter(0.3f), 12);
    });
}
