namespace Tovana.Contents.Math.SolidShapes;

/// <summary>An open sketchbook on which solids leave their prints.</summary>
internal static class PrintBook
{
    private const float Width = 520, Height = 330;

    private static readonly Picture s_book = Picture.Draw("book of prints", Width + 40, Height + 50, static p =>
    {
        var page = Craft.Box(0, -8, Width, Height, 16);
        p.Lift(page);
        p.Solid(Craft.Box(0, -14, Width + 16, Height + 12, 20), Colors.Orange, 9);
        p.Solid(page, Color.White, 6);
        for (var x = -225; x <= 225; x += 50)
        {
            p.Fill(Shape.Circle(new(x, (Height / 2) - 26), 8), Color.Rgb(0xC9C2DA));
            p.Stroke(Shape.Ellipse(new Rect(x - 8, (Height / 2) - 28, 16, 36)), Colors.Steel, 6);
        }
    });

    public static Node Add(Node parent, Vector2 at, int order)
    {
        var book = parent.Picture(s_book, at, order: order).Node;
        book.Area(new(Width, Height));
        return book;
    }
}
