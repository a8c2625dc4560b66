namespace Tovana.Contents.Math.MS414;

/// <summary>Of these only one half lies before the mirror.</summary>
internal static class MirrorPictures
{
    private static readonly Color s_night = Color.Rgb(0x3A3570), s_evening = Color.Rgb(0xFFE3B8), s_frost = Color.Rgb(0xBFE2F5), s_owl = Color.Rgb(0xB98052), s_gold = Color.Rgb(0xFFC53D);

    public static TwinPicture Rocket { get; } = new(false, s_night, s_night, static p =>
        {
            foreach (var (x, y, size) in new[] { (150f, 210f, 9f), (340, 240, 7), (290, 90, 10), (220, 20, 6), (350, -60, 8), (270, -220, 9), (130, -230, 6) })
                p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xFFE9A8));
        },
        new("nose", Colors.Red, Shape.Draw(static o => o.Move(0, 256).Curve(110, 190, 118, 96).Line(0, 96).Close())),
        new("body", Color.Rgb(0xE6F0FA), Shape.Box(new(0, -120, 118, 212)), static p =>
        {
            p.Fill(Shape.Circle(new(0, 10), 66), Colors.Blue.Darker(0.2f));
            p.Fill(Shape.Circle(new(0, 10), 48), Color.Rgb(0x9ADCF7));
        }),
        new("fin", Colors.Orange, Shape.Rounded(14, new(124, 10), new(250, -190), new(124, -120))),
        new("fire", Colors.Yellow, Shape.Draw(static o => o.Move(0, -126).Line(84, -126).Curve(96, -200, 0, -264).Close()), static p =>
            p.Fill(Shape.Ellipse(new(-40, -200, 80, 90)), Colors.Orange)));

    public static TwinPicture Owl { get; } = new(false, s_evening, s_evening, static p =>
        {
            p.Fill(Craft.Box(0, -232, 900, 44), Colors.Brown.Darker(0.15f));
            p.Fill(Shape.Ellipse(new(-160, -220, 320, 420)), s_owl);
            p.Fill(Shape.Ellipse(new(-95, -200, 190, 240)), s_owl.Lighter(0.45f));
            p.Fill(Shape.Polygon(new(-22, 66), new(22, 66), new(0, 18)), Colors.Orange);
        },
        new("ear", s_owl.Darker(0.25f), Shape.Rounded(12, new(40, 196), new(176, 262), new(150, 110))),
        new("eye", Color.White, Shape.Circle(new(70, 94), 58), static p => p.Fill(Shape.Circle(new(60, 92), 28), Colors.Ink)),
        new("wing", Colors.Red.Darker(0.1f), Shape.Soft(new(120, 60), new(250, 10), new(230, -190), new(130, -170)), static p =>
        {
            foreach (var y in new[] { -20, -70, -120 })
                p.Fill(Shape.Circle(new(180, y), 14), Colors.Yellow);
        }),
        new("foot", Colors.Orange, Craft.Box(66, -214, 92, 54, 24)));

    public static TwinPicture Snowman { get; } = new(false, s_frost, s_frost, static p =>
        {
            p.Fill(Craft.Box(0, -262, 900, 60), Color.White);
            p.Fill(Shape.Circle(new(0, -130), 140), Color.White);
            p.Fill(Shape.Circle(new(0, 70), 96), Color.White);
            p.Fill(Shape.Circle(new(0, 60), 18), Colors.Orange);
            p.Fill(Shape.Circle(new(38, 96), 13), Colors.Ink);
            foreach (var y in new[] { -70, -130, -190 })
                p.Fill(Shape.Circle(new(0, y), 16), Colors.Ink);
        },
        new("arm", Colors.Brown, Shape.Polygon(new(116, -80), new(236, 50), new(230, 106), new(252, 104), new(258, 60), new(306, 76), new(312, 54), new(262, 36), new(136, -104))),
        new("hat", Colors.Purple, Shape.Polygon(new(0, 140), new(132, 140), new(132, 164), new(78, 164), new(78, 262), new(0, 262)), static p => p.Fill(Craft.Box(0, 178, 300, 28), Colors.Yellow)),
        new("scarf", Colors.Red, Shape.Polygon(new(0, -8), new(84, 2), new(84, -30), new(122, -110), new(78, -126), new(50, -38), new(0, -44))));

    public static TwinPicture Crown { get; } = new(false, Color.Rgb(0xF7D9EA), Color.Rgb(0xF7D9EA), static p =>
        {
            p.Fill(Shape.Polygon(new(0, -190), new(250, -190), new(300, 130), new(150, -20), new(0, 190)), s_gold);
            p.Fill(Craft.Box(0, -190, 520, 70, 30), s_gold.Darker(0.15f));
            p.Fill(Shape.Circle(new(0, 200), 34), Colors.Pink.Darker(0.1f));
            p.Fill(Shape.Circle(new(300, 144), 30), Colors.Pink.Darker(0.1f));
        },
        new("gem", Colors.Blue, Shape.Polygon(new(70, 20), new(118, -46), new(70, -112), new(22, -46))),
        new("gem", Colors.Green, Shape.Circle(new(206, -66), 46)));
}
