namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>Heads seen from the side, cut into what turns about the corner of the mouth: the upper part, the lower one, and what lies behind both.</summary>
internal static class MS603_Mouths
{
    private const float Size = 560;

    private static readonly Color s_throat = Color.Rgb(0xB8324F);

    public static (Picture Behind, Picture Upper, Picture Lower) Tiger { get; } = Head("tiger", Color.Rgb(0xF6A13C),
        static (p, skin) =>
        {
            p.Fill(Shape.Circle(new(-52, 186), 46), skin.Darker(0.1f));
            p.Fill(Shape.Circle(new(-50, 184), 26), Color.Rgb(0xFFD9B8));
            var face = Shape.Draw(static o => o.Move(-10, 0).Line(146, 0).Curve(196, 4, 192, 58).Curve(188, 98, 142, 110).Curve(118, 190, -6, 190).Curve(-160, 188, -165, 40).Curve(-165, -20, -10, 0).Close());
            p.Solid(face, skin, 8);
            p.Fill(face.Common(Shape.Ellipse(Rect.Around(new(146, 34), new(150, 124)))), Color.Rgb(0xFFF3E2));
            foreach (var (x, y, turn, size) in new[] { (40f, 168f, 6f, 1f), (4, 172, 0, 1.2f), (-112, 118, 62, 1.2f), (-126, 74, 84, 1.2f), (-118, 30, 104, 1.1f) })
                p.At(Craft.Turned(x, y, turn, size), static p => p.Fill(Shape.Polygon(new(-11, 26), new(11, 26), new(0, -34)), Color.Rgb(0x4A2F27)));
            p.Fill(Shape.Ellipse(Rect.Around(new(180, 78), new(46, 34))), Color.Rgb(0xE86A78));
            foreach (var y in new[] { 26, 40, 54 })
                p.Stroke(Shape.Draw(o => o.Move(118, y).Line(44, (y * 1.6f) - 26)), Color.White, 4);
            Eye(p, 82, 104);
            p.Fill(Shape.Polygon(new(112, 2), new(144, 2), new(128, -38)), Color.White);
        },
        static (p, skin) =>
        {
            p.Fill(Shape.Polygon(new(82, -2), new(110, -2), new(96, 30)), Color.White);
            var chin = Shape.Draw(static o => o.Move(-10, 0).Line(126, 0).Curve(156, -30, 116, -62).Curve(40, -94, -60, -86).Curve(-150, -74, -150, 20).Curve(-90, 20, -10, 0).Close());
            p.Solid(chin, skin, 8);
            p.Fill(chin.Common(Shape.Ellipse(Rect.Around(new(104, -40), new(150, 84)))), Color.Rgb(0xFFF3E2));
        });

    public static (Picture Behind, Picture Upper, Picture Lower) Whale { get; } = Head("whale", Color.Rgb(0x4F93D8),
        static (p, skin) =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(-10, 150).Curve(-10, 215, -10 + (side * 52), 205)), Color.Rgb(0x9FDCF5), 16);
            p.Solid(Shape.Draw(static o => o.Move(-10, 0).Line(196, 0).Curve(236, 20, 218, 62).Curve(196, 98, 146, 104).Curve(110, 176, 4, 178).Curve(-148, 176, -160, 40).Curve(-160, -20, -10, 0).Close()), skin, 8);
            p.Fill(Craft.Box(92, 9, 190, 18, 9), Color.Rgb(0xEAF4FB));
            Eye(p, 60, 74);
        },
        static (p, _) =>
        {
            p.Solid(Shape.Draw(static o => o.Move(-10, 0).Line(172, 0).Curve(194, -34, 150, -58).Curve(50, -86, -60, -80).Curve(-150, -70, -150, 20).Curve(-90, 20, -10, 0).Close()), Color.Rgb(0xEAF4FB), 8);
            foreach (var y in new[] { -22, -40 })
                p.Stroke(Shape.Draw(o => o.Move(-20, y).Line(140 + y, y)), Color.Rgb(0xB9D3E8), 5);
        });

    public static (Picture Behind, Picture Upper, Picture Lower) Parrot { get; } = (
        Picture.Draw("parrot behind", Size, Size, static p =>
        {
            foreach (var (i, color) in new[] { Colors.Yellow, Colors.Orange, Colors.Red }.Index())
                p.At(Craft.Turned(-110, 130, 30 - (i * 28)), p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 46), new(34, 110))), color));
            p.Solid(Shape.Circle(new(-95, 20), 140), Colors.Green, 12);
            p.Fill(Shape.Circle(new(-48, 62), 52), Color.White);
            Eye(p, -42, 64);
            p.Fill(Shape.Pie(Vector2.Zero, 60, -36, 60), s_throat);
        }),
        Picture.Draw("parrot upper", Size, Size, static p =>
            p.Solid(Shape.Draw(static o => o.Move(-16, 0).Line(132, 0).Line(160, -44).Curve(196, 62, 84, 84).Curve(20, 92, -16, 70).Close()), Color.Rgb(0xF7B84B), 8)),
        Picture.Draw("parrot lower", Size, Size, static p =>
            p.Solid(Shape.Draw(static o => o.Move(-16, 0).Line(112, 0).Curve(96, -54, 20, -58).Line(-16, -50).Close()), Color.Rgb(0xD98F2B), 8)));

    private static (Picture, Picture, Picture) Head(string name, Color skin, Action<Painter, Color> upper, Action<Painter, Color> lower) => (
        Picture.Draw($"{name} behind", Size, Size, p =>
        {
            p.Fill(Shape.Circle(new(-72, 10), 96), skin.Darker(0.06f));
            p.Fill(Shape.Pie(Vector2.Zero, 100, -36, 60), s_throat);
        }),
        Picture.Draw($"{name} upper", Size, Size, p => upper(p, skin)),
        Picture.Draw($"{name} lower", Size, Size, p => lower(p, skin)));

    private static void Eye(Painter p, float x, float y)
    {
        p.Fill(Shape.Circle(new(x, y), 19), Colors.Ink);
        p.Fill(Shape.Circle(new(x + 6, y + 7), 6), Color.White);
    }
}
