namespace Tovana.Contents.Exp.E1361;

/// <summary>A penguin on the ice. Once it is safe, it waddles about.</summary>
public sealed class E1361_PengDragItem : LoosePiece
{
    private const float Pace = 100, HomePace = 1000, FirstRest = 1, ShortestWalk = 3, LongestWalk = 5, ShortestRest = 4, LongestRest = 6;
    private const int Highest = 60, Tries = 12;

    /// <summary>How they wait on the ice.</summary>
    private static readonly string[] s_poses = ["idle", "idle2", "curious", "shiver"];

    /// <summary>How they rest where they are safe.</summary>
    private static readonly string[] s_rests = ["idle", "idle2"];

    public SkeletonRenderer PengAni = null!;

    /// <summary>On which place of the ice it stands.</summary>
    public int SlotIndex;

    private bool _isSafe;
    private Vector2? _goal;

    /// <summary>Where it stands, or will stand.</summary>
    private Vector2 Goal => _goal ?? Node.LocalPosition.AsVector2();

    /// <summary>It stands there in a way of its own, and looks to either side.</summary>
    public void RandomIdle()
    {
        PengAni.Skeleton.ScaleX = Game.Random.Pick([-1, 1]);
        PengAni.State.Set(0, Game.Random.Pick(s_poses), loop: true);
    }

    /// <summary>The ice below it gives way: it waddles to another place, which is its home from now on.</summary>
    public async Task MoveAside(int slot, Vector2 place, CancellationToken token)
    {
        SlotIndex = slot;
        // Whoever grabs it on the way and lets go would send it home into the water.
        KeepHome(new(place, 0));
        if (IsDragging || IsGoingHome)
            return;
        Game.Tweens.Kill(Node);
        await Waddle(place, token);
        if (IsLoose)
            RandomIdle();
    }

    /// <summary>It goes here and there, now faster, now slower, and rests. All of them can be seen.</summary>
    public async Task RandomGroundMove(Rect area, IReadOnlyList<E1361_PengDragItem> all, CancellationToken token)
    {
        _isSafe = true;
        await Wait.Seconds(FirstRest, token);
        while (true)
        {
            var place = Enumerable.Range(0, Tries).Select(_ => new Vector2(Game.Random.Range(area.Left, area.Right), Game.Random.Range(area.Bottom, area.Top)))
                .MaxBy(place => all.Min(penguin => Vector2.Distance(place, penguin.Goal)));
            _goal = place;
            var side = MathF.CopySign(1, place.X - Node.LocalPosition.X);
            await PengAni.Go(new(place, 0), Gait.Walk, token, Game.Random.Range(ShortestWalk, LongestWalk), isHeard: false);
            PengAni.Skeleton.ScaleX = side;
            PengAni.State.Set(0, Game.Random.Pick(s_rests), loop: true);
            await Wait.Seconds(Game.Random.Range(ShortestRest, LongestRest), token);
        }
    }

    /// <summary>On its way to another place the child can take it, too.</summary>
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Game.Tweens.Kill(Node);
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.pop);
        PengAni.State.Set(0, "float", loop: true);
        base.OnBeginDragContents(pointer);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        PengAni.State.Set(0, "idle", loop: true);
        base.OnEndDragContents(pointer);
    }

    /// <summary>The farther it is, the longer it takes.</summary>
    protected override Tween Homeward(float seconds) => base.Homeward(Vector3.Distance(Node.LocalPosition, Home) / HomePace);

    /// <summary>Who stands lower is nearer.</summary>
    protected override void OnLateUpdate()
    {
        if (IsLoose || _isSafe)
            PengAni.SortingOrder = Highest - (int)(Node.LocalPosition.Y / 10);
    }

    private Task Waddle(Vector2 place, CancellationToken token) =>
        PengAni.Go(new(place, 0), Gait.Walk, token, Vector2.Distance(place, Node.LocalPosition.AsVector2()) / Pace, isHeard: false);
}
