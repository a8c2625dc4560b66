namespace Tovana.Contents.Exp.E1163;

/// <summary>The top of the mountain, with the flag that one sees from below.</summary>
internal static class Summit
{
    /// <summary>Where friends stand.</summary>
    public const float Ground = -300;

    private const float Height = 430;

    /// <summary>The sky in the evening, above the clouds.</summary>
    public static Backdrop Sky { get; } = Backdrops.Sky.At(Daytime.Evening);

    public static void AddTo(Node stage)
    {
        Sky.AddTo(stage);
        stage.Picture(s_land, s_at, order: -20);
    }

    public static Storyboard Story()
    {
        var story = new Storyboard(Sky);
        story.Music("BGM010", 0.2f);
        story.Add(s_land, s_at, s_land.Size.Y, order: -20);
        return story;
    }

    private static readonly Vector2 s_at = new(0, (Height - Screen.Height) / 2);

    private static readonly Picture s_land = Picture.Draw("top of a mountain", 2400, Height, static p =>
    {
        // Deeper than one sees, or its edge would be white, too.
        const float Low = -Height;
        Color rock = Color.Rgb(0x8FA39B), snow = Color.Rgb(0xF3F0FA);
        var land = Shape.Draw(static o => o.Move(-1200, Low).Line(-1200, -20).Curve(-1000, 30, -900, 40, -760, 70).Curve(-520, 120, 420, 130, 700, 84).Curve(900, 50, 1040, 20, 1200, -30).Line(1200, Low).Close());
        p.Fill(land, rock);
        p.Within(land, p =>
        {
            p.Fill(land.Move(0, 118).Cut(land), snow);
            p.Stroke(land, snow, 74);
            foreach (var (x, y, width) in new[] { (-860f, -60f, 190f), (-420, -20, 240), (60, -70, 210), (420, -10, 170), (820, -70, 220), (-120, -150, 260), (620, -160, 200), (-680, -170, 180) })
                p.Fill(Shape.Soft(new(x - (width / 2), y - 10), new(x, y + 22), new(x + (width / 2), y - 6), new(x, y - 22)), rock.Darker(0.1f));
        });
        foreach (var (x, y, size) in new[] { (-700f, -40f, 70f), (-250, -130, 84), (200, -40, 64), (330, -170, 84), (760, -120, 76), (-930, -150, 80) })
            p.Draw(Pictures.Get("white flower"), Rect.Around(new(x, y), new(size)));
        // The flag.
        p.Fill(Craft.Box(270, 140, 12, 140, 5), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Polygon(new(274, 208), new(370, 178), new(274, 146)), Colors.Red);
    });
}
