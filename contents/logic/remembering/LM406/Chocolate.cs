namespace Tovana.Contents.Logic.LM406;

/// <summary>A chocolate with something on top.</summary>
internal sealed record Chocolate(Form Form, Topping Topping, uint Color = 0x8A4B2A)
{
    private const float Size = 220;

    public Picture Draw() => Picture.Draw($"{Form} {Topping} {Color:X} chocolate", Size, Size, p =>
    {
        var brown = Engine.Color.Rgb(Color);
        p.Draw(Things.Piece(Form, brown.Darker(0.3f)), Rect.Around(new(0, -9), new(Size * 0.96f)));
        p.Draw(Things.Piece(Form, brown), Rect.Around(new(0, 4), new(Size * 0.92f)));
        Decorate(p);
    });

    private void Decorate(Painter p)
    {
        switch (Topping)
        {
            case Topping.Cherry:
                p.Stroke(Shape.Draw(static o => o.Move(4, 26).Curve(8, 50, 22, 60, 34, 62)), Engine.Color.Rgb(0x5C8A3A), 8);
                p.Solid(Shape.Circle(new(0, 2), 33), Engine.Color.Rgb(0xE23B4E), 8);
                p.Fill(Shape.Circle(new(-11, 14), 8), Engine.Color.White.WithAlpha(0.8f));
                break;
            case Topping.Nut:
                p.Solid(Shape.Draw(static o => o.Move(0, 46).Curve(44, 12, 34, -36, 0, -38).Curve(-34, -36, -44, 12, 0, 46).Close()), Engine.Color.Rgb(0xE9B872), 7);
                foreach (var x in new[] { -13, 0, 13 })
                    p.Stroke(Shape.Draw(o => o.Move(x * 0.5f, 30).Line(x, -24)), Engine.Color.Rgb(0xB97F42), 4);
                break;
            case Topping.Stripes:
                p.Stroke(Shape.Draw(static o => o.Move(-50, 28).Line(-30, -22).Line(-10, 34).Line(10, -28).Line(30, 34).Line(50, -16)), Engine.Color.Rgb(0xFFF4E0), 12);
                break;
            default:
                foreach (var (i, (x, y)) in new[] { (-34, 22), (0, 38), (34, 22), (-44, -10), (-14, 4), (18, 2), (44, -10), (-20, -30), (14, -32) }.Index())
                    p.Fill(Shape.Circle(new(x, y), 9), Colors.Eight[i % 6]);
                break;
        }
    }
}
