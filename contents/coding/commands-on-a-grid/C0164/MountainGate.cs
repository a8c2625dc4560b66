namespace Tovana.Contents.Coding.C0164;

/// <summary>A gate in a mountain. Whoever taps it sees two trains pass behind it, one from each side.</summary>
public sealed class MountainGate : ClickableObject, IWorldObject
{
    private const float SwingSeconds = 0.6f, FirstSeconds = 3, SecondSeconds = 2, AheadSeconds = 1, WhistleSeconds = 0.2f, BetweenSeconds = 1, Ajar = 0.14f;

    /// <summary>The wings of the gate, each on its hinge.</summary>
    public IReadOnlyList<Node> wings = [];

    /// <summary>Each waits beside the gate, and goes to the other side.</summary>
    public Node train1 = null!, train2 = null!;

    private CancellationTokenSource? _trains;
    private Vector3 _first, _second;
    private bool _isLocked;

    public override bool CanClick(PointerEvent pointer) => !_isLocked && _trains is null && base.CanClick(pointer);

    public void LockInput(bool enable) => _isLocked = enable;

    /// <summary>For the photo a train stands still, and isn't heard any more.</summary>
    public void Pause() => _trains?.Cancel();

    public void Reset()
    {
        _trains?.Cancel();
        _trains = null;
        foreach (var node in wings.Append(train1).Append(train2))
            Game.Tweens.Kill(node);
        foreach (var wing in wings)
            wing.LocalScale = Vector3.One;
        (train1.LocalPosition, train2.LocalPosition) = (_first, _second);
    }

    protected override void OnCreate() => (_first, _second) = (train1.LocalPosition, train2.LocalPosition);

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        _trains = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        LetPass(_trains.Token).Forget();
    }

    private async Task LetPass(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C0164_SoundKey.DoorOpen);
        await Swing(Ajar, token);
        await Pass(train1, FirstSeconds, C0164_SoundKey.TrainAppear1, token);
        await Wait.Seconds(BetweenSeconds, token);
        await Pass(train2, SecondSeconds, C0164_SoundKey.TrainAppear2, token);
        SoundLoader.PlaySfxFromKey(C0164_SoundKey.DoorClose);
        await Swing(1, token);
        Reset();
    }

    private Task Swing(float width, CancellationToken token) =>
        Task.WhenAll(wings.Select(wing => wing.ScaleTo(new Vector3(width, 1, 1), SwingSeconds).Finished(token)));

    private static async Task Pass(Node train, float seconds, string whistle, CancellationToken token)
    {
        // One hears it come nearer before one sees it.
        var wheels = SoundLoader.PlaySfxLoopFromKey(C0164_SoundKey.TrainMove, AheadSeconds);
        try
        {
            await Wait.Seconds(AheadSeconds, token);
            SoundLoader.PlaySfxFromKey(whistle);
            await Wait.Seconds(WhistleSeconds, token);
            await train.MoveLocalXTo(-train.LocalPosition.X, seconds).Ease(Ease.Linear).Finished(token);
        }
        finally
        {
            if (token.IsCancellationRequested)
                wheels?.Destroy();
            else
                wheels?.FadeAway();
        }
    }
}
