namespace Tovana.Contents.Logic.LD404;

/// <summary>A bag that hangs by its handle. Bags of one kind differ in colour, in what is painted on them, and in their badge.</summary>
internal sealed record Bag(BagKind Kind, uint Color, string? Badge = null, BagPattern Pattern = BagPattern.Plain)
{
    public const float Height = 240;

    private const float Width = 210;

    public Picture Draw() => Picture.Draw($"{Kind} {Engine.Color.Rgb(Color)} {Badge} {Pattern}", Width, Height, p =>
    {
        var (color, body) = (Engine.Color.Rgb(Color), Body);
        p.Stroke(Handle, color.Darker(0.35f), 13);
        p.Solid(body, color, 10);
        p.Within(body, p => Paint(p, color));
        if (Kind == BagKind.Backpack)
            p.Solid(Shape.Box(new(-58, -104, 116, 66), 22), color.Darker(0.14f), 7);
        if (Kind == BagKind.Suitcase)
            foreach (var x in new[] { -62, 62 })
                p.Fill(Shape.Box(Rect.Around(new(x, -32), new(16, 160))), color.Darker(0.25f));
        if (Badge is null)
            return;
        var middle = new Vector2(0, Kind == BagKind.Backpack ? 10 : -28);
        p.Fill(Shape.Circle(middle, 45), Colors.Cream);
        p.Draw(Pictures.Get(Badge), Rect.Around(middle, new(66)));
    });

    private Shape Body => Kind switch
    {
        BagKind.Backpack => Shape.Draw(static o => o.Move(-80, -112).Line(80, -112).Curve(92, -60, 92, 76, 0, 78).Curve(-92, 76, -92, -60, -80, -112).Close()),
        BagKind.Suitcase => Shape.Box(new(-98, -112, 196, 160), 24),
        BagKind.Tote => Shape.Rounded(18, new(-98, 38), new(98, 38), new(74, -112), new(-74, -112)),
        _ => Shape.Ellipse(new(-92, -112, 184, 152)),
    };

    /// <summary>It reaches up to the hook.</summary>
    private Shape Handle => Kind switch
    {
        BagKind.Backpack => Shape.Draw(static o => o.Move(-24, 70).Curve(-24, 122, 24, 122, 24, 70)),
        BagKind.Suitcase => Shape.Draw(static o => o.Move(-40, 44).Line(-40, 84).Curve(-40, 118, 40, 118, 40, 84).Line(40, 44)),
        _ => Shape.Draw(static o => o.Move(-58, 30).Curve(-48, 138, 48, 138, 58, 30)),
    };

    private void Paint(Painter p, Color color)
    {
        var light = Engine.Color.Lerp(color, Engine.Color.White, 0.72f);
        for (var i = -3; i <= 3; i++)
        {
            if (Pattern == BagPattern.Stripes)
                p.Fill(Shape.Box(Rect.Around(new(i * 40, 0), new(17, 260))), light);
            for (var row = 0; row < 6 && Pattern == BagPattern.Dots; row++)
                p.Fill(Shape.Circle(new((i * 44) + (row % 2 * 22), 66 - (row * 34)), 11), light);
            if (Pattern == BagPattern.Waves)
                p.Stroke(Shape.Draw(o => o.Move(-110, i * 40).Curve(-75, (i * 40) + 34, -35, (i * 40) - 34, 0, i * 40).Curve(35, (i * 40) + 34, 75, (i * 40) - 34, 110, i * 40)), light, 13);
        }
    }
}
