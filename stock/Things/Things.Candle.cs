namespace Tovana.Stock;

public static partial class Things
{
    private static readonly Lazy<SkeletonData> s_candleFigure = new(MakeCandleFigure);

    /// <summary>A birthday candle that burns, flickers and can be blown out. Its skins are named after colours.</summary>
    public static SkeletonData CandleFigure => s_candleFigure.Value;

    private static SkeletonData MakeCandleFigure()
    {
        const float Height = 200, Wick = 142;
        var builder = new SkeletonBuilder("candle")
            .Bone(Rigs.Body)
            .Bone("flame", Rigs.Body, 0, Wick)
            .Bone("smoke", Rigs.Body, 0, Wick)
            .Slot(Rigs.Glow, Rigs.Body)
            .Slot("halo", "flame", BodyParts.Part("halo", 200, 200, new(0.5f, 0.5f), static p => p.Shadow(Shape.Circle(new(0, 24), 44), Color.Rgb(0xFFD65C, 0.5f), 50)))
            .Slot(Rigs.Body, Rigs.Body, Wax(Colors.Pink))
            .Slot("smoke", "smoke")
            .Slot("flame", "flame", BodyParts.Part("flame", 70, 110, new(0.5f, 0.2f), static p =>
            {
                p.Fill(Shape.Draw(static o => o.Move(0, 74).Curve(30, 26, 24, 0, 0, -4).Curve(-24, 0, -30, 26, 0, 74).Close()), Colors.Orange);
                p.Fill(Shape.Draw(static o => o.Move(0, 44).Curve(16, 14, 12, 0, 0, -1).Curve(-12, 0, -16, 14, 0, 44).Close()), Colors.Yellow.Lighter(0.4f));
            }))
            .Animation("fire", 1.2f, Burn)
            .Animation("idle", 1.2f, Burn)
            .Animation("turn_off", 1.2f, static m => m.Show("halo", (0, "halo"), (0.3f, null)).Show("flame", (0, "flame"), (0.3f, null)).Turn("flame", (0, 0), (0.3f, -50)).Scale("flame", (0, 1), (0.1f, 1.1f), (0.3f, 0.2f))
                .Show("smoke", (0, null), (0.3f, "exhaust")).Scale("smoke", (0.3f, 0.15f), (1.2f, 0.5f)).MoveY("smoke", (0.3f, 0), (1.2f, 70)).MoveX("smoke", (0.3f, 0), (0.75f, 10), (1.2f, -4)).Fade("smoke", (0.3f, 0.9f), (1.2f, 0)))
            .Animation("default", 1, static m => m.Show("halo", (0, null)).Show("flame", (0, null)));
        builder.Data.DefaultSkin.Set("smoke", VehicleParts.Smoke()).Set(Rigs.Glow, Rigs.Edge);
        PropMoves.AddTo(builder, Height);
        builder.Data.Bounds = new Rect(-30, 0, 60, Height);
        UnknownNames.Help(builder.Data, static color => new Skin($"{color}").Set(Rigs.Body, Wax(color)));
        return builder.Data;
    }

    private static void Burn(MovementBuilder m) => m
        .Turn("flame", (0, -4), (0.3f, 5), (0.55f, -3), (0.85f, 4), (1.2f, -4)).Stretch("flame", (0, 1), (0.2f, 1.12f), (0.45f, 0.94f), (0.7f, 1.08f), (0.95f, 0.96f), (1.2f, 1));

    private static Attachment Wax(Color color) => BodyParts.Part(Rigs.Body, 60, 150, new(0.5f, 0), p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 120).Line(0, 142)), VehicleParts.Rubber, 5);
        var stick = Shape.Box(new(-17, 0, 34, 126), 8);
        p.Fill(stick, color);
        p.Within(stick, static p =>
        {
            for (var y = -10; y < 140; y += 36)
                p.Stroke(Shape.Draw(o => o.Move(-22, y).Line(22, y + 22)), Color.White.WithAlpha(0.65f), 10);
        });
    });
}
