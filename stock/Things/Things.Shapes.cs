namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A plain shape in one colour, like a wooden piece to lay.</summary>
    public static Picture Piece(Form form, Color color, float size = 180) => Make(size, size, p => p.At(0, -size * 0.03f, p => Forms.Fill(p, form, size * 0.92f, color)), $"{form} {color}");

    /// <summary>A body with its sides in light and shade.</summary>
    public static Picture Body(Solid solid, Color color, float size = 180) => Make(size, size, p => p.At(Matrix3x2.CreateScale(size / 200), p =>
    {
        var (light, dark) = (color.Lighter(0.28f), color.Darker(0.17f));
        switch (solid)
        {
            case Solid.Ball:
                p.Fill(Shape.Circle(88), dark);
                p.Within(Shape.Circle(88), p => p.Fill(Shape.Circle(new(-14, 16), 88), color));
                p.At(Craft.Turned(-34, 42, 35), p => p.Fill(Shape.Ellipse(new(-24, -15, 48, 30)), Color.White.WithAlpha(0.45f)));
                break;
            case Solid.Cube:
                Brick(p, 62, 124, light, color, dark);
                break;
            case Solid.Brick:
                Brick(p, 66, 76, light, color, dark);
                break;
            case Solid.Cylinder:
                p.Fill(Shape.Ellipse(new(-62, -92, 124, 44)).Add(Shape.Box(new(-62, -70, 124, 136))), color);
                p.Within(Shape.Ellipse(new(-62, -92, 124, 44)).Add(Shape.Box(new(-62, -70, 124, 136))), p => p.Fill(Shape.Box(new(18, -100, 60, 200)), dark));
                p.Fill(Shape.Ellipse(new(-62, 44, 124, 44)), light);
                break;
            case Solid.Cone:
                var cone = Shape.Draw(static o => o.Move(-6, 88).Line(-72, -58).Curve(-70, -92, 0, -92).Curve(70, -92, 72, -58).Line(6, 88).Curve(0, 96, -6, 88).Close());
                p.Fill(cone, color);
                p.Within(cone, p => p.Fill(Shape.Polygon(new(0, 100), new(18, -100), new(90, -100)), dark));
                break;
            default:
                p.Board(color, 5, new(-4, 84), new(-82, -48), new(14, -82));
                p.Board(dark, 5, new(-4, 84), new(14, -82), new(80, -40));
                break;
        }
    }), $"{solid} {color}");

    private static void Brick(Painter p, float half, float height, Color light, Color color, Color dark)
    {
        const float Lean = 34;
        var (foot, top) = ((-height / 2) - 12, (height / 2) - 12);
        p.Board(color, 5, new(-half - 16, foot), new(half - 16, foot), new(half - 16, top), new(-half - 16, top));
        p.Board(dark, 5, new(half - 16, foot), new(half - 16 + Lean, foot + Lean), new(half - 16 + Lean, top + Lean), new(half - 16, top));
        p.Board(light, 5, new(-half - 16, top), new(half - 16, top), new(half - 16 + Lean, top + Lean), new(-half - 16 + Lean, top + Lean));
    }
}
