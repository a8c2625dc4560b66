namespace Tovana.Contents.Exp.E1762;

/// <summary>A sea under mist. Each robot that dives there lets some of it go, and with the last one a whale shark is found.</summary>
public sealed class E1762_SeaPoint : Component
{
    public const int Robots = 4;

    private const float Width = 230, Height = 190, ClearSeconds = 0.95f, BobSeconds = 0.8f, BobWay = 14;

    private static readonly Picture s_mist = Picture.Draw("mist on the sea", 260, 220, static p =>
    {
        foreach (var (x, y, size) in new[] { (-70f, -10f, 52f), (-20, 36, 58), (44, 30, 54), (78, -18, 46), (20, -38, 56), (-40, -44, 48), (0, 0, 60) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xF4FAFD, 0.86f));
    });

    private SpriteRenderer _mist = null!;
    private SkeletonRenderer _whaleShark = null!;

    public DropPlace Place { get; private set; } = null!;

    public bool IsDone => !Place.IsFree;

    public static E1762_SeaPoint Add(Node map, Vector2 at, string kind)
    {
        var sea = new Node("sea", map) { LocalPosition = new(at, 0) };
        sea.Area(new(Width, Height));
        return sea.Add<E1762_SeaPoint>(own =>
        {
            own._whaleShark = sea.Figure(Animals.Get(kind), new(0, 16), order: 6, height: 90);
            own._mist = sea.Picture(s_mist, default, order: 8);
            own.Place = sea.Add<DropPlace>(static place => (place.Room, place.Spot) = (Robots, static i => new((i * 60) - 90, -46)));
        });
    }

    /// <summary>The whale shark says hello.</summary>
    public void Greet() => _whaleShark.State.PlayOnce("greeting", then: "swim");

    protected override void OnCreate()
    {
        _whaleShark.Node.IsSwitchedOn = false;
        Place.Changed += Clear;
    }

    /// <summary>Once the last one has glided to its place, all are busy there.</summary>
    private async Task Bob()
    {
        await Wait.Seconds(ClearSeconds, Lifetime.Token);
        foreach (var robot in Place.Pieces)
            robot.Node.MoveLocalYTo(robot.Node.LocalPosition.Y + BobWay, BobSeconds).Ease(Ease.InOutSine).BackAndForth(-1);
    }

    private void Clear()
    {
        var (from, to) = (_mist.Color.A, 1 - ((float)Place.Pieces.Count / Robots));
        Tween.Between(0, 1, ClearSeconds, done => _mist.Color = Color.White.WithAlpha(float.Lerp(from, to * 0.8f, done))).On(_mist.Node);
        if (!IsDone)
            return;
        _whaleShark.Node.IsSwitchedOn = true;
        _whaleShark.Node.PopUp();
        _whaleShark.State.Set(0, "swim", loop: true);
        Bob().Forget();
    }
}
