namespace Tovana.Contents.Logic.LC405;

/// <summary>A star that shoots across the sky now and then.</summary>
public sealed class LC405_ShootingStar : Component
{
    private const float Seconds = 0.9f;

    private static readonly Vector2 s_way = new(-620, -260);

    /// <summary>Seconds until it comes for the first time, and from one time to the next.</summary>
    public float delay, interval;

    public static void Add(Node sky, Vector2 at, float delay, float interval)
    {
        var star = sky.Picture(s_star, at, order: 2).Node;
        star.LocalAngles = new(0, 0, MathF.Atan2(-s_way.Y, -s_way.X) * 180 / MathF.PI);
        star.Add<LC405_ShootingStar>(own => (own.delay, own.interval) = (delay, interval));
    }

    protected override void OnCreate()
    {
        var (start, size) = (Node.LocalPosition, Node.LocalScale);
        Node.LocalScale = default;
        Tween.Between(0, 1 + (interval / Seconds), Seconds + interval, share =>
        {
            var flight = MathF.Min(share, 1);
            Node.LocalPosition = start + new Vector3(s_way * flight, 0);
            Node.LocalScale = size * MathF.Sin(flight * MathF.PI);
        }).On(Node).Ease(Ease.Linear).After(delay).Repeat();
    }

    /// <summary>It flies to the left, with its tail behind it.</summary>
    private static readonly Picture s_star = Picture.Draw("star that shoots", 260, 40, static p =>
    {
        p.Fill(Shape.Polygon(new(-112, 9), new(125, 0), new(-112, -9)), Color.White.WithAlpha(0.45f));
        p.Fill(Shape.Circle(new(-112, 0), 12), Color.Rgb(0xFFF6C9));
    });
}
