namespace Tovana.Contents.Math.MN443;

/// <summary>Large animals without a mark of their own, and where their spots belong. They look to the right and stand on their origin.</summary>
internal sealed record SpottedAnimal(Picture Body, Color Spot, float SpotSize, Vector2[] Spots)
{
    private static readonly Color s_dark = Color.Rgb(0x3E3447);

    public static SpottedAnimal Dog { get; } = new(
        Draw("plain dog", static p =>
        {
            var fur = Color.Rgb(0xF7EBDD);
            p.Stroke(Shape.Draw(static o => o.Move(-270, 250).Curve(-340, 290, -350, 360, -310, 400)), fur.Darker(0.06f), 44);
            Legs(p, fur, -190, -110, 120, 200);
            p.Fill(Shape.Box(new(-280, 110, 540, 230), 110), fur);
            p.Fill(Shape.Ellipse(Rect.Around(new(270, 400), new(270, 240))), fur);
            p.Fill(Shape.Ellipse(Rect.Around(new(350, 360), new(170, 120))), fur.Lighter(0.5f));
            p.Fill(Shape.Ellipse(Rect.Around(new(175, 420), new(90, 200))), Color.Rgb(0xC98A55));
            p.Fill(Shape.Ellipse(Rect.Around(new(420, 388), new(54, 40))), s_dark);
            Eye(p, new(300, 440));
            p.Fill(Shape.Box(new(150, 268, 180, 36), 18), Colors.Red);
        }),
        Color.Rgb(0x8A5F45), 74, [new(-200, 260), new(-100, 190), new(0, 280), new(-120, 300), new(60, 180), new(120, 260)]);

    public static SpottedAnimal Turtle { get; } = new(
        Draw("plain turtle", static p =>
        {
            var skin = Color.Rgb(0xA8D672);
            Legs(p, skin, -210, -90, 110, 220);
            p.Fill(Shape.Ellipse(Rect.Around(new(350, 260), new(190, 170))), skin);
            p.Stroke(Shape.Draw(static o => o.Move(200, 170).Curve(260, 170, 300, 200, 330, 230)), skin, 90);
            p.Fill(Shape.Draw(static o => o.Move(-310, 130).Curve(-310, 470, 270, 470, 270, 130).Close()), Color.Rgb(0x4B9E6A));
            p.Fill(Shape.Draw(static o => o.Move(-280, 140).Curve(-280, 440, 240, 440, 240, 140).Close()), Color.Rgb(0x63B97F));
            p.Fill(Shape.Box(new(-330, 100, 620, 46), 23), Color.Rgb(0x3C8458));
            Eye(p, new(370, 290));
        }),
        Color.Rgb(0xFFE07A), 72, [new(-200, 220), new(-90, 210), new(20, 215), new(130, 215), new(-190, 300), new(-90, 305), new(10, 310), new(110, 300)]);

    public static SpottedAnimal Cow { get; } = new(
        Draw("plain cow", static p =>
        {
            var fur = Color.Rgb(0xFBF9FF);
            p.Stroke(Shape.Draw(static o => o.Move(-300, 330).Curve(-350, 300, -350, 220, -330, 170)), fur.Darker(0.08f), 26);
            Legs(p, fur, -210, -110, 110, 210);
            p.Fill(Shape.Box(new(-310, 120, 590, 270), 100), fur);
            p.Fill(Shape.Ellipse(Rect.Around(new(-120, 118), new(150, 66))), Color.Rgb(0xF9C4CF));
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(330 + (side * 60), 500).Curve(330 + (side * 96), 520, 330 + (side * 100), 560, 330 + (side * 84), 590)), Color.Rgb(0xD9B98A), 26);
            p.Fill(Shape.Ellipse(Rect.Around(new(330, 430), new(230, 210))), fur);
            p.Fill(Shape.Ellipse(Rect.Around(new(210, 470), new(110, 56))), fur.Darker(0.08f));
            p.Fill(Shape.Ellipse(Rect.Around(new(370, 370), new(190, 110))), Color.Rgb(0xF9C4CF));
            p.Fill(Shape.Circle(new(340, 374), 11), s_dark);
            p.Fill(Shape.Circle(new(400, 374), 11), s_dark);
            Eye(p, new(350, 462));
        }),
        Color.Rgb(0x5A5064), 80, [new(-230, 300), new(-130, 220), new(-130, 330), new(-20, 270), new(70, 340), new(80, 220), new(170, 280), new(-230, 190), new(-20, 170)]);

    public static SpottedAnimal Ladybug { get; } = new(
        Draw("plain ladybug", static p =>
        {
            for (var i = 0; i < 3; i++)
                p.Stroke(Shape.Draw(o => o.Move(-150 + (i * 150), 130).Line(-180 + (i * 160), 0)), s_dark, 30);
            foreach (var x in new[] { 300, 350 })
                p.Stroke(Shape.Draw(o => o.Move(280, 330).Curve(290, 400, x, 420, x + 20, 440)), s_dark, 14);
            p.Fill(Shape.Circle(new(260, 230), 120), s_dark);
            p.Fill(Shape.Draw(static o => o.Move(-310, 90).Curve(-310, 490, 250, 490, 250, 90).Close()), Color.Rgb(0xE8503A));
            p.Fill(Shape.Box(new(-310, 78, 560, 34), 17), Color.Rgb(0xB93A28));
            p.Fill(Shape.Circle(new(300, 250), 30), Color.White);
            p.Fill(Shape.Circle(new(306, 250), 15), s_dark);
        }),
        s_dark, 76, [new(-210, 190), new(-90, 180), new(40, 185), new(150, 200), new(-140, 290), new(0, 295), new(-50, 350)]);

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, 960, 640, p => p.At(Matrix3x2.CreateTranslation(0, -310), draw));

    private static void Legs(Painter p, Color color, params float[] places)
    {
        foreach (var x in places)
            p.Fill(Shape.Box(new(x - 34, 0, 68, 190), 26), color.Darker(0.08f));
    }

    private static void Eye(Painter p, Vector2 at)
    {
        p.Fill(Shape.Circle(at, 17), s_dark);
        p.Fill(Shape.Circle(at + new Vector2(5, 6), 6), Color.White);
    }
}
