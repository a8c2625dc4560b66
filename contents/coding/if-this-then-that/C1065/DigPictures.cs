namespace Tovana.Contents.Coding.C1065;

/// <summary>The ground in which treasures lie, what is in the way, and the digger's hammer.</summary>
internal static class DigPictures
{
    private const float GroundWidth = 2400, GroundHeight = 420;

    public static Color Stone { get; } = Color.Rgb(0x9AA3B5);

    /// <summary>It hangs on the arm, with its head down.</summary>
    public static Attachment HammerOnArm { get; } = new("hammer", new Sprite(HammerHead())) { Place = new(0, -70) };

    /// <summary>How the hammer looks on a block.</summary>
    public static Picture Hammer { get; } = Picture.Draw("hammer of the digger", 200, 200, static p => p.Draw(HammerHead(), Rect.Around(default, new(170, 190))));

    public static Picture Rock { get; } = Picture.Draw("rock in the way", 170, 140, static p =>
    {
        var rock = Shape.Rounded(16, new(-74, -56), new(-62, 18), new(-22, 58), new(34, 50), new(70, 6), new(76, -56));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -60), new(166, 18))), Colors.Shadow);
        p.Solid(rock, Stone, 14);
        p.Within(rock, static p =>
        {
            p.Fill(Shape.Polygon([new(-62, 18), new(-22, 58), new(-8, 10), new(-40, -10)]), Stone.Lighter(0.3f));
            p.Fill(Shape.Polygon([new(-22, 58), new(34, 50), new(20, 12), new(-8, 10)]), Stone.Lighter(0.5f));
            p.Fill(Shape.Polygon([new(20, 12), new(70, 6), new(76, -56), new(30, -40)]), Stone.Darker(0.12f));
        });
    });

    public static Picture Rubble { get; } = Picture.Draw("rubble", 190, 50, static p =>
    {
        foreach (var (x, y, size) in new[] { (-70f, -4f, 15f), (-40, 4, 22), (-8, -6, 17), (24, 3, 24), (60, -6, 16) })
            p.Solid(Shape.Regular(6, size).Move(x, y), Stone.Lighter(x % 3 == 0 ? 0.2f : 0), 6);
    });

    public static Picture Heap(Color soil) => Picture.Draw($"heap {soil}", 190, 130, p =>
    {
        var heap = Shape.Soft(new(-90, -54), new(-58, 6), new(-16, 52), new(24, 46), new(62, 2), new(90, -54), new(0, -60));
        p.Solid(heap, soil.Darker(0.14f), 14);
        p.Within(heap, p =>
        {
            foreach (var (x, y, size) in new[] { (-34f, -18f, 11f), (6, 20, 9), (38, -22, 13), (-8, -34, 8), (-14, 34, 7), (60, -38, 8) })
                p.Fill(Shape.Circle(new(x, y), size), soil.Lighter(0.22f));
        });
    });

    public static Picture Hole(Color soil) => Picture.Draw($"hole {soil}", 170, 36, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(166, 32))), soil.Darker(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -5), new(146, 20))), soil.Darker(0.5f));
    });

    /// <summary>Its upper edge is that of the picture. Old things lie in it.</summary>
    public static Picture Ground(Color soil) => Picture.Draw($"ground {soil}", GroundWidth, GroundHeight, p =>
    {
        const float Top = GroundHeight / 2;
        p.Fill(Craft.Box(0, -6, GroundWidth + 40, GroundHeight - 12), soil);
        for (var x = -1170; x < 1200; x += 90)
            p.Fill(Shape.Ellipse(Rect.Around(new(x, Top - 14), new(124, 26 + (x % 4 * 2)))), soil);
        p.Fill(Craft.Box(0, Top - 130, GroundWidth + 40, 46), soil.Darker(0.1f));
        p.Fill(Craft.Box(0, Top - 290, GroundWidth + 40, 260), soil.Darker(0.2f));
        for (var x = -1150; x < 1200; x += 74)
            p.Fill(Shape.Ellipse(Rect.Around(new(x, Top - 46 - (MathF.Abs(x * 13) % 60)), new(24 + (MathF.Abs(x) % 5 * 4), 14))), soil.Lighter(0.16f));
        foreach (var (i, old) in new[] { "spiral shell", "bone", "amphora", "spiral shell", "key", "bone" }.Index())
            p.At(Craft.Turned(-1010 + (i * 400), Top - 178 - (i % 2 * 16), 24 - (i * 31), 0.4f), p => p.Draw(Pictures.Get(old), Rect.Around(default, new(190))));
    });

    /// <summary>The treasure, and the dwarf who is proud of it.</summary>
    public static Picture Photo(Backdrop place, Color soil, string find) => Picture.Draw($"photo of the {find}", 930, 620, p => p.Within(Craft.Box(0, 0, 930, 620), p =>
    {
        var land = place.ToPicture();
        p.Draw(land, Rect.Around(new(-60, 80), land.Size * 0.8f));
        p.Draw(Ground(soil), Rect.Around(new(0, -310), new(GroundWidth, GroundHeight)));
        p.Draw(Pictures.Get(find), Rect.Around(new(90, 10), new(330)));
        var dwarf = Guests.Get("dwarf").ToPicture("cheer", 0.4f);
        p.Draw(dwarf, Rect.Around(new(-270, -20), dwarf.Size * (350 / dwarf.Size.Y)));
    }));

    public static ParticleSettings Pieces(Color color) => Particles.Splash with { Colors = [color, color.Lighter(0.2f), color.Darker(0.2f)] };

    private static Picture HammerHead() => Picture.Draw("hammer head", 170, 190, static p =>
    {
        p.Solid(Craft.Box(0, 40, 34, 108, 10), Colors.Wood, 8);
        p.Solid(Craft.Box(0, -44, 150, 78, 18), Color.Rgb(0x7A8296), 14);
        p.Fill(Craft.Box(-58, -44, 16, 60, 6), Color.Rgb(0xA9B1C4));
        p.Fill(Craft.Box(58, -44, 16, 60, 6), Color.Rgb(0x5E667A));
    });
}
