namespace Tovana.Stock;

/// <content>Places with a roof.</content>
public static partial class Backdrops
{
    public static Backdrop Room { get; } = new("room", -330,
    [
        static (p, light) =>
        {
            Indoors.Walls(p, Color.Rgb(0xFFE2BF), Color.Rgb(0xE6B98A));
            Indoors.Stripes(p, Color.White);
            Indoors.Planks(p, Color.Rgb(0x9C6B43));
            Indoors.Window(p, light, -640, 150, 380, 330);
            Indoors.Curtains(p, -640, 150, 380, 330, Color.Rgb(0xF7A491));
            PictureOnWall(p, 560, 250, 0.9f, Pictures.Rainbow);
            PictureOnWall(p, 780, 190, 0.7f, Pictures.Sailboat);
        },
        static (p, _) => Indoors.Rug(p, 0, -400, 1300, Color.Rgb(0x8FC9C0)),
    ]);

    public static Backdrop Kitchen { get; } = new("kitchen", -330,
    [
        static (p, light) =>
        {
            Indoors.Walls(p, Color.Rgb(0xDDF0E4), Color.Rgb(0xF0D9B5));
            for (var x = -1200; x < 1200; x += 90)
                for (var y = -196; y < 20; y += 72)
                    p.Fill(Shape.Box(new(x + 4, y + 4, 82, 64), 10), Color.White.WithAlpha(0.55f));
            Indoors.Window(p, light, 0, 250, 420, 290);
            Indoors.Shelf(p, -620, 230, 520);
            Indoors.Shelf(p, 640, 230, 520);
            Row(p, -800, 230, 110, Pictures.Teapot, Pictures.HoneyPot, Pictures.BowlWithSpoon, Pictures.Salt);
            Row(p, 470, 230, 110, Pictures.GlassOfMilk, Pictures.Bread, Pictures.CannedFood, Pictures.TeacupWithoutHandle);
        },
        static (p, _) =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                var left = side < 0 ? -1200f : 520;
                p.Fill(Shape.Box(new(left, -250, 680, 200), 10), Color.Rgb(0x7FC4AE));
                p.Fill(Shape.Box(new(left - 16, -66, 712, 34), 14), Color.Rgb(0xFFF4E0));
                for (var i = 0; i < 3; i++)
                {
                    p.Fill(Shape.Box(new(left + 24 + (i * 220), -234, 192, 150), 14), Color.Rgb(0x93D2BE));
                    p.Fill(Shape.Box(new(left + 98 + (i * 220), -112, 44, 12), 6), Color.White);
                }
            }
        },
    ]);

    public static Backdrop ToyRoom { get; } = new("toy room", -330,
    [
        static (p, light) =>
        {
            Indoors.Walls(p, Color.Rgb(0xCFE6FF), Color.Rgb(0xF2CFA2));
            Indoors.Planks(p, Color.Rgb(0xA97243));
            for (var i = 0; i < 60; i++)
                p.Fill(Shape.Star(5, 13, 6).Move(-1160 + (i * 397 % 2340), -150 + (i * 211 % 660)), Color.White.WithAlpha(0.5f));
            Indoors.Bunting(p, 500);
            Indoors.Shelf(p, -680, 130, 560);
            Indoors.Shelf(p, 680, 130, 560);
            Row(p, -870, 130, 130, Pictures.TeddyBear, Pictures.SoccerBall, Pictures.Locomotive, Pictures.Rocket);
            Row(p, 490, 130, 130, Pictures.Drum, Pictures.Books, Pictures.Airplane, Pictures.NestingDolls);
            Indoors.Window(p, light, 0, 210, 380, 300);
        },
        static (p, _) => Indoors.Rug(p, 0, -405, 1400, Color.Rgb(0xFFB59E)),
    ]);

    public static Backdrop Stage { get; } = new("stage", -340,
    [
        static (p, _) =>
        {
            p.Fill(Shape.Box(Scenery.All), Paint.Radial(new(0, 60), 1100, Color.Rgb(0x6C5BB5), Color.Rgb(0x2C2359)));
            foreach (var x in new[] { -420, 0, 420 })
                p.Fill(Shape.Polygon(new(x - 30, 540), new(x + 30, 540), new((x * 0.7f) + 250, -300), new((x * 0.7f) - 250, -300)), Color.Rgb(0xFFF3B0, 0.1f));
            p.Fill(Shape.Box(new(-1200, -540, 2400, 270)), Paint.Linear(new(0, -270), new(0, -540), Color.Rgb(0xC98F5B), Color.Rgb(0x9C6B43)));
            for (var i = -9; i < 10; i++)
                p.Stroke(Shape.Draw(o => o.Move(i * 110, -274).Line(i * 180, -540)), Color.Rgb(0x7A4B33, 0.35f), 4);
            p.Fill(Shape.Ellipse(new(-480, -430, 960, 120)), Color.Rgb(0xFFF3B0, 0.28f));
        },
    ], static (p, _) =>
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                p.Fill(Shape.Draw(o => o
                    .Move(side * (1200 - (i * 76)), 540).Line(side * (1116 - (i * 76)), 540)
                    .Curve(side * (1150 - (i * 70)), 0, side * (1128 - (i * 66)), -540).Line(side * (1200 - (i * 66)), -540).Close()),
                    Color.Rgb(i % 2 == 0 ? 0xD9424Fu : 0xC23542));
        for (var i = 0; i < 12; i++)
            p.Fill(Shape.Ellipse(new(-1200 + (i * 200), 430, 200, 180)), Color.Rgb(i % 2 == 0 ? 0xE4525Eu : 0xD9424F));
        p.Fill(Shape.Box(new(-1200, 512, 2400, 28)), Color.Rgb(0xFFD166));
    });

    private static void PictureOnWall(Painter p, float x, float y, float size, Picture picture) => p.At(Scenery.Place(x, y, size), p =>
    {
        var frame = Shape.Box(Rect.Around(Vector2.Zero, new(230, 190)), 16);
        p.Shadow(frame, Color.Black.WithAlpha(0.14f), 18, 0, -6);
        p.Fill(frame, Color.Rgb(0xC98F5B));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(194, 154)), 8), Color.Rgb(0xFFFBF2));
        p.Draw(picture, Rect.Around(Vector2.Zero, new(124)));
    });

    /// <summary>Pictures that stand side by side on an edge.</summary>
    private static void Row(Painter p, float x, float y, float size, params Picture[] pictures)
    {
        for (var i = 0; i < pictures.Length; i++)
            p.Draw(pictures[i], new Rect(x + (i * size * 1.08f) - (size / 2), y - 6, size, size));
    }
}
