namespace Tovana.Contents.Exp.E1761;

/// <summary>A whale shark on the map. First it swims to and fro on its way; then a dot tells where it is, and goes where it is warm.</summary>
public sealed class E1761_WorldWhaleShark : Component
{
    public const float DotSize = 44;

    private const float FadeSeconds = 0.4f, Height = 62, RestSeconds = 0.5f, BlinkSeconds = 1;

    public static Picture Dot { get; } = Picture.Draw("dot of a whale shark", 60, 60, static p =>
    {
        p.Fill(Shape.Circle(29), Colors.Red.WithAlpha(0.3f));
        p.Fill(Shape.Circle(20), Color.White);
        p.Fill(Shape.Circle(15), Colors.Red);
    });

    private SkeletonRenderer _figure = null!;
    private SpriteRenderer _way = null!;
    private Node _dot = null!;
    private Vector2 _from, _to, _warm;
    private float _seconds;

    /// <param name="from">Where its way begins; all places are on the map.</param>
    /// <param name="warm">Where it swims when the sea is warm.</param>
    /// <param name="seconds">How long it swims one way.</param>
    public static E1761_WorldWhaleShark Add(Node world, string kind, Vector2 from, Vector2 to, Vector2 warm, float seconds)
    {
        var node = new Node(kind, world) { LocalPosition = new(from, 0) };
        return node.Add<E1761_WorldWhaleShark>(own =>
        {
            (own._from, own._to, own._warm, own._seconds) = (from, to, warm, seconds);
            own._figure = node.Figure(Animals.Get(kind), new(0, -Height / 2), order: 10, height: Height);
            own._way = world.Picture(Way(to - from), (from + to) / 2, order: 3);
            own._dot = node.Picture(Dot, default, DotSize, order: 12).Node;
            own._figure.Node.IsSwitchedOn = own._way.Node.IsSwitchedOn = own._dot.IsSwitchedOn = false;
        });
    }

    public void Swim()
    {
        _figure.Node.ExFadeActive(true, FadeSeconds);
        _figure.State.Set(0, "swim", loop: true);
        _way.Node.IsSwitchedOn = true;
        _way.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        SwimTo(_to).Forget();
    }

    public void ShowDot()
    {
        Game.Tweens.Kill(Node);
        _way.Node.IsSwitchedOn = false;
        Look(isDot: true);
        _dot.PopUp();
        _from = Node.LocalPosition.AsVector2();
    }

    /// <summary>Is seen as a dot, or as itself; null for neither.</summary>
    public void Look(bool? isDot)
    {
        _figure.Node.ExFadeActive(isDot == false, FadeSeconds);
        _dot.IsSwitchedOn = isDot == true;
    }

    /// <param name="share">How warm the sea is, from 0 to 1.</param>
    public void Gather(float share) => Node.LocalPosition = new(Vector2.Lerp(_from, _warm, share), 0);

    private static Picture Way(Vector2 way) => Picture.Draw($"way of a whale shark {way}", MathF.Abs(way.X) + 20, MathF.Abs(way.Y) + 20, p =>
        p.Stroke(Shape.Draw(o => o.Move(-way.X / 2, -way.Y / 2).Line(way.X / 2, way.Y / 2)), Color.White.WithAlpha(0.8f), 7));

    private async Task SwimTo(Vector2 place)
    {
        while (!_dot.IsSwitchedOn)
        {
            _figure.Skeleton.ScaleX = place.X < Node.LocalPosition.X ? -1 : 1;
            if (await Node.MoveLocalTo(place, _seconds).Ease(Ease.InOutSine).Finished(Lifetime.Token).Quietly())
                return;
            await Wait.Seconds(RestSeconds, Lifetime.Token);
            place = place == _to ? _from : _to;
        }
    }
}
