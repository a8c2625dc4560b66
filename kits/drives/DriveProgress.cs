namespace Tovana.Modules.Drives;

/// <summary>Shows at the upper edge how much of the way is done; each stop on it lights up when it was reached.</summary>
public sealed class DriveProgress : Component, IShowsOnCard
{
    /// <summary>Longer, it would begin or end before the sun.</summary>
    private const float Length = 640;

    private const float Height = 66, FromEdge = 172;
    private const int Order = 700;

    private Node _car = null!;
    private SpriteRenderer[] _stops = [];
    private float _from, _to;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [Node];

    /// <param name="parent">The stage.</param>
    /// <param name="from">Where on the road the way begins.</param>
    /// <param name="to">Where it ends.</param>
    /// <param name="stops">Where the stops are.</param>
    /// <param name="color">Of the little car.</param>
    /// <param name="vehicle">What goes there in place of a car.</param>
    public static DriveProgress Add(Node parent, float from, float to, IEnumerable<float> stops, Color color, Picture? vehicle = null)
    {
        var node = new Node("progress", parent);
        node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, 1), new(0, FromEdge)));
        node.Picture(s_way, default, Height, Order);
        node.Picture(Pictures.Get("chequered flag"), new((Length / 2) + 8, 26), 76, Order + 1);
        return node.Add<DriveProgress>(progress =>
        {
            (progress._from, progress._to) = (from, to);
            progress._stops = [.. stops.Select(stop => node.Picture(s_stop, new(progress.Place(stop), 0), 26, Order + 1))];
            foreach (var stop in progress._stops)
                stop.Color = Color.Rgb(0xC9CEDC);
            progress._car = node.Picture(vehicle ?? Car(color), new(progress.Place(from), 16), 50, Order + 2).Node;
        });
    }

    public void Show(float x) => _car.ExSetLocalPositionX(Place(x));

    /// <summary>The little car shows that it has got somewhere.</summary>
    public void Swell() => _car.Pulse(1.5f, 0.8f);

    /// <summary>A stop was reached.</summary>
    public void Light(int stop)
    {
        Swell();
        _stops[stop].Color = Color.Rgb(0xFFC93C);
        _stops[stop].Node.Pulse(1.8f, 0.8f);
    }

    private float Place(float x) => (Math.Clamp((x - _from) / (_to - _from), 0, 1) - 0.5f) * (Length - 60);

    private static readonly Picture s_way = Picture.Draw("way", Length, Height, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Length, 46)), 23), Color.White.WithAlpha(0.9f));
        p.Fill(Shape.Box(Rect.Around(default, new(Length - 40, 12)), 6), Color.Rgb(0x9FA5B8));
    });

    private static readonly Picture s_stop = Picture.Draw("stop", 26, 26, static p => p.Fill(Shape.Circle(13), Color.White));

    private static Picture Car(Color color) => Picture.Draw($"little car {color}", 80, 50, p =>
    {
        p.Fill(Shape.Box(new(-36, -12, 72, 22), 9), color);
        p.Fill(Shape.Box(new(-20, 0, 36, 24), 10), color.Darker(0.15f));
        foreach (var x in new[] { -20, 20 })
            p.Fill(Shape.Circle(new(x, -14), 10), Color.Rgb(0x4A4452));
    });
}
