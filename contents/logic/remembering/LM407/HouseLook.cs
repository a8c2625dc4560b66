namespace Tovana.Contents.Logic.LM407;

/// <summary>What a house looks like that Santa visits, with snow on its roof and before its walls.</summary>
/// <param name="Roof">The outline of its roof.</param>
public sealed record HouseLook(Color Wall, Color Tiles, Color Door, Func<Shape> Roof)
{
    public const float Height = 720;

    private const float Width = 720, Ground = -Height / 2, WallWidth = 540, WallHeight = 400, Eaves = Ground + WallHeight;

    private static readonly Vector2 s_attic = new(0, Eaves + 96);

    public static Shape Gable() => Shape.Rounded(30, new(-330, Eaves - 20), new(330, Eaves - 20), new(0, Eaves + 300));

    public static Shape Dome() => Shape.Draw(static o => o.Move(-320, Eaves - 20).Curve(-330, Eaves + 190, -150, Eaves + 250, 0, Eaves + 270).Curve(150, Eaves + 250, 330, Eaves + 190, 320, Eaves - 20).Close());

    public static Shape Barn() => Shape.Rounded(30, new(-330, Eaves - 20), new(330, Eaves - 20), new(220, Eaves + 190), new(0, Eaves + 270), new(-220, Eaves + 190));

    public Picture Draw() => Picture.Draw($"house of a friend {Wall} {Tiles} {Roof.Method.Name}", Width, Height, p =>
    {
        var roof = Roof();
        p.Solid(Craft.Box(190, Eaves + 170, 70, 210, 8), Color.Rgb(0xC9785A), 8);
        p.Fill(Craft.Box(190, Eaves + 276, 92, 30, 15), Color.White);
        p.Solid(Craft.Box(0, Ground + (WallHeight / 2), WallWidth, WallHeight, 14), Wall, 12);
        foreach (var y in new[] { 70, 150, 230, 310 })
            p.Fill(Craft.Box(0, Ground + y, WallWidth - 24, 5), Wall.Darker(0.07f));
        p.Solid(roof, Tiles, 16);
        p.Within(roof, p =>
        {
            for (var row = 0; row < 5; row++)
                for (var x = -300 + (row % 2 * 40); x <= 300; x += 80)
                    p.Fill(Craft.Box(x, Eaves + 10 + (row * 52), 50, 10, 5), Tiles.Darker(0.15f));
            // Snow would lie along the upper edge, and be about to slip.
            p.Fill(roof.Cut(roof.Move(0, -66)), Color.White);
            for (var x = -300; x <= 300; x += 50)
                p.Fill(Shape.Circle(new(x, Top(roof, x) - 62), 27), Color.White);
        });
        p.Solid(Shape.Circle(s_attic, 56), Colors.Wood, 6);
        p.Fill(Shape.Circle(s_attic, 43), Color.Rgb(0xFFE08A));
        p.Fill(Craft.Box(s_attic.X, s_attic.Y, 8, 88), Colors.Wood);
        p.Fill(Craft.Box(s_attic.X, s_attic.Y, 88, 8), Colors.Wood);
        foreach (var (x, size) in new[] { (-270, 60), (-216, 40), (270, 64), (214, 44) })
            p.Fill(Shape.Ellipse(new(x - size, Ground - 4, size * 2, size)), Color.White);
    });

    private static float Top(Shape roof, float x)
    {
        var y = Eaves + 310;
        while (y > Eaves - 20 && !roof.Contains(new(x, y)))
            y -= 4;
        return y;
    }
}
