namespace Tovana.Stock;

/// <summary>A window with two wings that swing open, and a box of flowers before it, or of snowy firs in winter, as high as the tummies of those who stand there. Friends stand between its inside and the window itself.</summary>
public static class OpeningWindow
{
    /// <summary>The opening, and the frame around it.</summary>
    public const float Width = 620, Height = 420, Frame = 34;

    private const float Hinge = Width / 2, Opened = -0.42f;

    /// <summary>The dark room that is seen when the window is open.</summary>
    public static Picture Inside { get; } = Picture.Draw("room behind the window", Width, Height, static p =>
    {
        p.Fill(Shape.Box(Area), Paint.Linear(new(0, Height / 2), new(0, -Height / 2), Color.Rgb(0xFFE3A8), Color.Rgb(0xF6B26B)));
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, Width, 120)), Color.Rgb(0xC98A55));
        p.Fill(Shape.Circle(new(0, 130), 190), Color.White.WithAlpha(0.25f));
        p.Stroke(Shape.Box(new(150, 20, 90, 110), 8), Color.Rgb(0xA9693C), 10);
        p.Fill(Shape.Box(new(154, 24, 82, 102), 4), Color.Rgb(0xBFE3F2));
        p.Fill(Shape.Circle(new(195, 60), 20), Color.Rgb(0x7CC96B));
    });

    /// <summary>The light around the window that says: touch here.</summary>
    public static Picture Shine { get; } = Picture.Draw("shine", Width + 180, Height + 180, static p =>
    {
        p.Shadow(Shape.Box(Area.Grow(Frame + 14), 44), Color.Rgb(0xFFC62E), 26);
        p.Fill(Shape.Box(Area.Grow(Frame + 12), 40), Color.Rgb(0xFFE45C));
    });

    private static Rect Area => Rect.Around(Vector2.Zero, new(Width, Height));

    /// <summary>The window as a figure, held by its middle: "open" and "close", "opened" and "closed".</summary>
    public static SkeletonData Make(Color color, Season season = Season.Summer)
    {
        var wing = new Attachment("wing", new Sprite(Wing(color)) { Pivot = new(0, 0.5f) });
        var window = new SkeletonBuilder("window")
            .Bone("frame").Bone("left", "frame", -Hinge).Bone("right", "frame", Hinge)
            .Slot("frame", "frame", new Attachment("frame", new Sprite(FrameOf(color))))
            .Slot("left", "left", wing)
            .Slot("right", "right", wing with { Place = new(0, 0, ScaleX: -1) })
            .Slot("flowers", "frame", new Attachment("flowers", new Sprite(season == Season.Winter ? Firs : Flowers)) { Place = new(0, (-Height / 2) + 32) })
            .Animation("idle", 1, static _ => { })
            .Animation("closed", 1, static _ => { })
            // Each wing is seen from its edge on the way, and from behind at the end.
            .Animation("open", 0.8f, static m => Swing(m, (0, 1), (0.1f, 1.03f), (0.55f, -0.5f), (0.8f, Opened)))
            .Animation("opened", 1, static m => Swing(m, (0, Opened), (1, Opened)))
            .Animation("close", 0.7f, static m => Swing(m, (0, Opened), (0.45f, 1), (0.55f, 0.95f), (0.7f, 1)));
        window.Data.Bounds = Area.Grow(Frame);
        return window.Data;
    }

    private static void Swing(MovementBuilder m, params MotionKey[] keys) => m.ScaleX("left", keys).ScaleX("right", keys);

    private static Picture FrameOf(Color color) => Picture.Draw("frame", Width + (Frame * 2), Height + (Frame * 2), p =>
    {
        p.Fill(Shape.Box(Area.Grow(Frame), 26).Cut(Shape.Box(Area)), color.Lighter(0.55f));
        p.Stroke(Shape.Box(Area.Grow(4), 4), color.Darker(0.12f), 8);
    });

    /// <summary>A wing as it hangs from its hinge at the left.</summary>
    private static Picture Wing(Color color) => Picture.Draw("wing", Width / 2, Height + 8, p =>
    {
        var area = Rect.Around(Vector2.Zero, new Vector2(Width / 2, Height + 8));
        p.Fill(Shape.Box(area), color);
        p.Fill(Shape.Box(new(area.Right - 4, area.Bottom, 4, area.Height)), color.Darker(0.25f));
        p.Stroke(Shape.Box(area.Grow(-16), 10), color.Darker(0.14f), 8);
        for (var y = area.Bottom + 46; y < area.Top - 40; y += 34)
            p.Fill(Shape.Box(new(area.Left + 38, y, area.Width - 76, 14), 7), color.Lighter(0.25f));
        p.Fill(Shape.Circle(new(area.Right - 17, 0), 11), Color.Rgb(0xFFD75E));
    });

    private static Picture Flowers { get; } = Picture.Draw("flowers", Width + 60, 150, static p =>
    {
        Color[] colors = [Color.Rgb(0xF4727C), Color.Rgb(0xFFD75E), Color.Rgb(0xF79AD3), Color.Rgb(0xFF9F5A)];
        for (var i = 0; i < 11; i++)
        {
            var (x, y) = (-290 + (i * 58f), i % 2 == 0 ? 34f : 18f);
            p.Fill(Shape.Ellipse(new(x - 34, -36, 68, 66)), Color.Rgb(i % 2 == 0 ? 0x5FB956u : 0x74C95Fu));
            for (var petal = 0; petal < 5; petal++)
                p.Fill(Shape.Circle(new(x + (13 * MathF.Cos(petal * 1.257f)), y + (13 * MathF.Sin(petal * 1.257f))), 10), colors[i % colors.Length]);
            p.Fill(Shape.Circle(new(x, y), 8), Color.White);
        }
        Box(p);
    });

    private static Picture Firs { get; } = Picture.Draw("firs", Width + 60, 150, static p =>
    {
        for (var x = -280; x <= 280; x += 80)
        {
            p.Fill(Shape.Draw(o => o.Move(x - 36, -34).Line(x, 56).Line(x + 36, -34).Close()), Color.Rgb(0x4E9A78));
            p.Fill(Shape.Draw(o => o.Move(x - 17, 14).Line(x, 60).Line(x + 17, 14).Curve(x + 6, 4, x - 6, 22, x - 17, 14).Close()), Color.White);
        }
        Box(p);
        p.Fill(Shape.Box(new(-330, -22, 660, 20), 10), Color.White);
    });

    private static void Box(Painter p)
    {
        p.Fill(Shape.Box(new(-330, -72, 660, 60), 16), Color.Rgb(0xB87446));
        p.Fill(Shape.Box(new(-330, -30, 660, 18), 9), Color.Rgb(0xD08D5B));
    }
}
