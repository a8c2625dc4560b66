namespace Tovana.Contents.Math.MO429;

/// <summary>What bees need: pots of honey, and a house for their hives. Each shows a number, and as many drops.</summary>
internal static class BeeThings
{
    private static readonly Color s_honey = Color.Rgb(0xF7A928), s_ink = Color.Rgb(0x7A4A1E), s_paper = Color.Rgb(0xFFF6DF);

    /// <summary>Hangs on two strings below a bee.</summary>
    public static Picture Pot(int drops) => Picture.Draw($"honey pot {drops}", 190, 240, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 56, 44).Line(side * 16, 118)), s_ink, 6);
        var pot = Shape.Draw(static o => o.Move(-66, 44).Curve(-104, 0, -92, -70, -60, -104).Line(60, -104).Curve(92, -70, 104, 0, 66, 44).Close());
        p.Solid(pot, s_honey, 10);
        p.Solid(Craft.Box(0, 48, 156, 30, 14), Color.Rgb(0xD9803A), 6);
        Label(p, drops, new(0, -32), 150);
    });

    /// <summary>Hangs on a hive.</summary>
    public static Picture Plate(int drops) => Picture.Draw($"hive plate {drops}", 210, 180, p =>
    {
        p.Solid(Craft.Box(0, 0, 200, 170, 34), s_ink, 8);
        Label(p, drops, new(0, 4), 184);
    });

    /// <summary>Roof, posts and a shelf, on the ground.</summary>
    public static Picture House(float width, Color roof) => Picture.Draw($"bee house {width} {roof}", width + 160, 960, p =>
    {
        var wood = Colors.Wood;
        foreach (var x in new[] { -width / 2, width / 2 })
            p.Solid(Craft.Box(x, -90, 34, 760, 8), wood.Darker(0.12f), 6);
        p.Solid(Craft.Box(0, -350, width + 90, 44, 12), wood, 12);
        var gable = Shape.Rounded(26, new((-width / 2) - 76, 236), new(0, 474), new((width / 2) + 76, 236));
        p.Solid(gable, roof, 16);
    });

    /// <summary>How much each hive shall have.</summary>
    public static Picture Sign(int drops) => Picture.Draw($"bee sign {drops}", 250, 212, p =>
    {
        p.Solid(Craft.Box(0, 0, 240, 202, 44), Color.Rgb(0x5AA469), 10);
        Label(p, drops, new(0, 5), 216);
    });

    private static void Label(Painter p, int drops, Vector2 at, float width)
    {
        var height = width * 0.82f;
        p.Fill(Craft.Box(at.X, at.Y, width, height, height * 0.2f), s_paper);
        p.Text($"{drops}", Rect.Around(at + new Vector2(0, height * 0.14f), new(width, height * 0.7f)), new TextStyle { Size = height * 0.8f, Color = s_ink, Align = new(0.5f) });
        var size = width * 0.085f;
        for (var i = 0; i < drops; i++)
            p.At(at.X + ((i - ((drops - 1) / 2f)) * size * 2.15f), at.Y - (height * 0.36f), p => p.Fill(Drop(size), s_honey));
    }

    private static Shape Drop(float size) => Shape.Draw(o => o
        .Move(0, size * 1.5f).Curve(size * 1.5f, size * -0.3f, 0, -size).Curve(size * -1.5f, size * -0.3f, 0, size * 1.5f).Close());
}
