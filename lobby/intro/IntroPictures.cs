namespace Tovana.Lobby.Intro.Script;

/// <summary>What is drawn for the telephone call.</summary>
internal static class IntroPictures
{
    public const float PhoneWidth = 470, PhoneHeight = 900, NestWidth = 380;

    private const float NestDepth = 150, DreamWidth = 330, DreamHeight = 230;

    /// <summary>A telephone that rings: its screen is free for who calls.</summary>
    public static Picture Phone { get; } = Picture.Draw("telephone", PhoneWidth + 80, PhoneHeight + 80, static p =>
    {
        var body = Shape.Box(Rect.Around(Vector2.Zero, new(PhoneWidth, PhoneHeight)), 78);
        p.Shadow(body, Palette.Night.WithAlpha(0.35f), 18, y: -14);
        p.Fill(body, Color.Rgb(0x3C3562));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(PhoneWidth - 40, PhoneHeight - 40)), 60), Paint.Linear(new(0, 430), new(0, -430), Color.Rgb(0x8ED8FF), Color.Rgb(0x9C8BFA)));
        p.Fill(Shape.Box(Rect.Around(new(0, (PhoneHeight / 2) - 46), new(130, 22)), 11), Color.Rgb(0x3C3562));
    });

    /// <summary>A ring of sound.</summary>
    public static Picture Wave { get; } = Picture.Draw("wave", 700, 700, static p => p.Stroke(Shape.Circle(330), Color.White.WithAlpha(0.9f), 18));

    /// <summary>A nest that hangs from the ceiling: its ropes and its back.</summary>
    public static Picture NestBack { get; } = Picture.Draw("nest", NestWidth, 900, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(line => line.Move(side * 168, -330).Curve(side * 150, 0, side * 26, 220, 0, 300)), Color.Rgb(0xC99A63), 12);
        p.Stroke(Shape.Draw(static line => line.Move(0, 290).Line(0, 450)), Color.Rgb(0xC99A63), 14);
        p.Fill(Shape.Ellipse(new(-176, -400, 352, 130)), Color.Rgb(0x8E5F8F));
    });

    /// <summary>The side of the nest that hides the sleeper's feet.</summary>
    public static Picture NestFront { get; } = Picture.Draw("side of the nest", NestWidth, NestDepth + 30, static p =>
    {
        var bowl = Shape.Draw(static outline => outline.Move(-182, 70).Curve(-170, -40, -100, -86, 0, -86).Curve(100, -86, 170, -40, 182, 70).Curve(90, 30, -90, 30, -182, 70).Close());
        p.Fill(bowl, Paint.Linear(new(0, 80), new(0, -90), Color.Rgb(0xF59DB5), Color.Rgb(0xD9709A)));
        for (var i = -2; i <= 2; i++)
            p.Fill(Shape.Circle(new(i * 62, -18 + (MathF.Abs(i) * 12)), 13), Color.White.WithAlpha(0.55f));
    });

    /// <summary>An easel with a dark board.</summary>
    public static Picture Board { get; } = Picture.Draw("board", 460, 300, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(450, 190)), 22), Color.Rgb(0xB87446));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(418, 158)), 12), Color.Rgb(0x2F7D62));
    });

    /// <summary>A dream of honey that begins, floats, and bursts.</summary>
    public static SkeletonData Dream { get; } = MakeDream();

    private static SkeletonData MakeDream()
    {
        var honey = Pictures.Get("honey-pot");
        var cloud = Picture.Draw("dream", DreamWidth, DreamHeight, p =>
        {
            foreach (var (x, y, radius) in new[] { (-90f, -10f, 68f), (-20, 30, 80), (70, 20, 76), (100, -30, 56), (0, -40, 66) })
                p.Fill(Shape.Circle(new(x, y), radius), Color.White.WithAlpha(0.96f));
            p.Draw(honey, Rect.Around(new(4, -2), new(130)));
        });
        var dot = Picture.Draw("dream's dot", 50, 50, static p => p.Fill(Shape.Circle(24), Color.White.WithAlpha(0.96f)));
        var dream = new SkeletonBuilder("dream")
            .Bone("all").Bone("small", "all", 0, 0, size: 0.5f).Bone("middle", "all", 36, 24, size: 0.8f).Bone("cloud", "all", 160, 92)
            .Slot("small", "small", new Attachment("dot", new Sprite(dot))).Slot("middle", "middle", new Attachment("dot", new Sprite(dot)))
            .Slot("cloud", "cloud", new Attachment("cloud", new Sprite(cloud)))
            .Animation("start", 1, static m => m.Scale("cloud", (0, 1), (1, 1)))
            .Animation("loop", 2.4f, static m => m.Scale("cloud", (0, 1), (1.2f, 1.05f), (2.4f, 1)).MoveY("cloud", (0, 0), (1.2f, 8), (2.4f, 0)))
            .Animation("end", 0.5f, static m => m.Scale("all", (0, 1), (0.2f, 1.25f), (0.5f, 0.01f)));
        dream.Data.Bounds = new(-60, -30, 340, 320);
        return dream.Data;
    }
}
