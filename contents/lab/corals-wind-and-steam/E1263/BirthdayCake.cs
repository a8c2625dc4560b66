namespace Tovana.Contents.Exp.E1263;

/// <summary>A large cake with burning candles.</summary>
public sealed class BirthdayCake : Component
{
    private const float CandleSize = 0.95f, SecondsApart = 0.12f;
    private const int Candles = 5;

    private SkeletonRenderer[] _candles = [];

    /// <summary>Its place is the middle of its foot.</summary>
    internal static BirthdayCake Add(Node stage, Vector2 at, int order, bool isLit = true)
    {
        var node = new Node("birthday cake", stage) { LocalPosition = new(at, 0) };
        node.Picture(Table, new(0, -90), order: order - 2);
        node.Picture(Cakes.Stand, new(0, Cakes.StandHeight / 2), order: order - 1).Node.LocalScale = new(2.2f, 1, 1);
        var (first, second) = (Cakes.StandHeight + (Cakes.LayerHeight * 0.7f), Cakes.StandHeight + (Cakes.LayerHeight * 2.05f));
        node.Picture(Cakes.Layer(470, cream: Color.Rgb(0xFFB5C8)), new(0, first), Cakes.LayerHeight * 1.4f, order);
        node.Picture(Cakes.Layer(360), new(0, second), Cakes.LayerHeight * 1.4f, order);
        node.Picture(Cakes.Row(Pictures.Get("strawberry")), new(0, second - 12), 62, order + 1);
        var top = second + (Cakes.LayerHeight * 0.62f);
        var candles = Arrange.Row(Candles, 70).Select((place, i) =>
        {
            var candle = node.Figure(Things.CandleFigure, place + new Vector2(0, top), CandleSize, order - 1);
            candle.Skeleton.SetSkin(new[] { "red", "blue", "yellow", "green", "purple" }[i]);
            candle.State.Set(0, isLit ? "fire" : "default", loop: true);
            return candle;
        }).ToArray();
        // Whoever blows begins beside it.
        node.Area(new(860, 620), new(0, 270));
        return node.Add<BirthdayCake>(cake => cake._candles = candles);
    }

    /// <summary>The candles go out, one after the other.</summary>
    public async Task GoOut(CancellationToken token)
    {
        foreach (var candle in _candles)
        {
            candle.State.PlayOnce("turn_off", then: "default");
            await Wait.Seconds(SecondsApart, token);
        }
    }

    private static Picture Table { get; } = Picture.Draw("table for a cake", 760, 190, static p =>
    {
        foreach (var x in new[] { -300, 300 })
            p.Solid(Craft.Box(x, -20, 40, 150, 8), Colors.Wood, 7);
        var cloth = Shape.Draw(static o => o.Move(-370, 90).Line(370, 90).Line(360, 0).Curve(300, -30, 240, 0).Curve(180, -30, 120, 0).Curve(60, -30, 0, 0).Curve(-60, -30, -120, 0).Curve(-180, -30, -240, 0).Curve(-300, -30, -360, 0).Close());
        p.Solid(cloth, Color.Rgb(0xFFF6E4), 10);
        p.Fill(Craft.Box(0, 76, 736, 14, 6), Color.Rgb(0xF0736A));
    });
}
