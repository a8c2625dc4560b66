namespace Tovana.Contents.Math.Groups;

/// <summary>A friend brings a cart, and whatever the child taps jumps onto it, a group at a time.</summary>
public sealed class CartStage : GroupStage, IKnowsNextMoves
{
    private const float RideWay = 2200, RideSeconds = 3, UntilAnnounced = 2, FlySeconds = 0.7f, JumpHeight = 160;

    /// <summary>Carries its wheels and whoever drives it along.</summary>
    public Node cartPanel = null!;

    public Node[] wheels = [];

    /// <summary>What waits to be loaded.</summary>
    public Bundle[] bundles = [];

    /// <summary>Where the groups come to lie on the cart, and how large they are there.</summary>
    public Vector2[] places = [];
    public float loadedSize = 1;

    private readonly List<Bundle> _loaded = [];

    protected override IEnumerable<Bundle> Counted => _loaded;

    private IEnumerable<Bundle> Waiting => bundles.Except(_loaded);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Waiting.Select(static bundle => new Move.Tap(bundle.Node));

    protected override Task Run()
    {
        foreach (var bundle in bundles)
            WhenCounted(bundle.Node, () => !_loaded.Contains(bundle), () => Load(Waiting.First()).Forget());
        Node.Add<CountingFinger>(finger => finger.left = () => Waiting.Select(static bundle => bundle.Node));
        // The cart stands for whatever comes next.
        WhenTapped(cartPanel, () => Load(Waiting.First()).Forget());
        return base.Run();
    }

    /// <summary>It is announced while it still rolls in, and stands when that has been said.</summary>
    protected override Task Arrive()
    {
        Ride().Forget();
        return Pause(UntilAnnounced);
    }

    private async Task Ride()
    {
        friend?.State.Set(0, "walk", loop: true);
        var rumble = SoundLoader.PlaySfxLoopFromKey(Cart_SoundKey.ferris);
        foreach (var wheel in wheels)
            wheel.SpinBy(-360 * 5, RideSeconds).Ease(Ease.OutSine);
        cartPanel.MoveBy(new(RideWay, 0), RideSeconds).Ease(Ease.OutSine);
        await Pause(RideSeconds);
        rumble?.Destroy();
        friend?.State.Set(0, "idle", loop: true);
    }

    /// <summary>All is loaded: whoever drives is glad until the end.</summary>
    protected override Task Recount()
    {
        friend?.State.Set(0, "clear", loop: true);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        cartPanel.LocalPosition -= new Vector3(RideWay, 0, 0);
    }

    /// <summary>Whoever drives wonders aloud what keeps the child.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        friend?.State.PlayOnce("curious");
        await Wait.Seconds(friend?.Call(Cry.Wonder) ?? 0, token);
        await base.OnNoReactionGuideStart(token);
    }

    private async Task Load(Bundle bundle)
    {
        Accept();
        SoundLoader.PlaySfxFromKey(Cart_SoundKey.inthebasket);
        var place = cartPanel.ToWorld(new Vector3(places[_loaded.Count], 0));
        _loaded.Add(bundle);
        bundle.Node.JumpTo(place, JumpHeight, FlySeconds);
        bundle.Node.ScaleTo(loadedSize, FlySeconds);
        await Pause(FlySeconds);
        bundle.Node.SetParent(cartPanel);
        await Count(bundle.Node);
    }
}
