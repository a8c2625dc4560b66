namespace Tovana.Contents.Math.MN452;

/// <summary>A bug that never sits still for long: now and then it goes a little way, on its plant and in the jar.</summary>
public sealed class MN452_Insect : Component
{
    private const float Speed = 45, ReachInJar = 14;

    /// <summary>Seconds between two of its ways.</summary>
    private static readonly (float Shortest, float Longest) s_rest = (3, 8), s_restInJar = (1, 4);

    /// <summary>How far from its place it goes in the meadow.</summary>
    public Vector2 reach;

    public bool flies;

    private LoosePiece _piece = null!;
    private SkeletonRenderer _figure = null!;
    private Vector3 _place;

    /// <summary>How large it is in the meadow.</summary>
    public Vector3 Size { get; private set; }

    /// <summary>Whether it lives in the jar, also while the child has taken it out.</summary>
    public bool IsInJar { get; private set; }

    /// <summary>Shows how it moves, or that it rests.</summary>
    public void Play(string animation) => _figure.State.Set(0, animation, loop: true);

    /// <summary>They look to the right by nature.</summary>
    public void Face(float way) => _figure.Skeleton.ScaleX = way < 0 ? -1 : 1;

    /// <summary>Lives where it is now: in the jar.</summary>
    public void Stay() => (_place, IsInJar) = (Node.LocalPosition, true);

    protected override void OnCreate()
    {
        (_piece, _figure, _place, Size) = (Node.Get<LoosePiece>()!, Node.Get<SkeletonRenderer>()!, Node.LocalPosition, Node.LocalScale);
        _piece.KeepHome();
        _piece.OnBeginDragEvent += (_, _) =>
        {
            Game.Tweens.Kill(Node);
            Play("move");
        };
        _piece.CameHome += () =>
        {
            (_place, IsInJar) = (_piece.Home, false);
            Play("idle");
        };
    }

    protected override void OnStart() => Wander().Forget();

    private async Task Wander()
    {
        while (true)
        {
            var rest = _piece.Place is null ? s_rest : s_restInJar;
            await Wait.Seconds(Game.Random.Range(rest.Shortest, rest.Longest), Lifetime.Token);
            var isInJar = _piece.Place is not null;
            // In the hand, or on its way.
            if (isInJar ? !IsInJar : !_piece.IsLoose)
                continue;
            var far = isInJar ? new(ReachInJar) : reach;
            var to = _place + new Vector3(Game.Random.Range(-far.X, far.X), Game.Random.Range(-far.Y, far.Y), 0);
            var way = to - Node.LocalPosition;
            Face(way.X);
            Play("move");
            await Node.MoveLocalTo(to, way.Length() / Speed).Finished(Lifetime.Token);
            if (!_piece.IsDragging)
                Play("idle");
        }
    }
}
