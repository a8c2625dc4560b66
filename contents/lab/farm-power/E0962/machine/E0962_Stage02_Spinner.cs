namespace Tovana.Contents.Exp.E0962;

/// <summary>A press with a drum that turns. It swallows a dry lump through its funnel, and throws out pieces of fuel.</summary>
public sealed class E0962_Stage02_Spinner : Component
{
    private const float JumpSeconds = 0.7f, JumpHeight = 90, TurnsASecond = 1.5f, FunnelDepth = 110, TrySeconds = 2;

    private Node _drum = null!;
    private Noise _noise = null!;
    private Tween? _turn;
    private int _order, _times;
    private bool _isSpinning, _hasPressed;

    /// <summary>Where the fuel comes out.</summary>
    public Vector3 Hatch => Node.ToWorld(new Vector3(MachinePictures.Hatch, 0));

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="order">That of its back; its front lies ten above it.</param>
    public static E0962_Stage02_Spinner Add(Node parent, Vector2 foot, int order)
    {
        var node = new Node("press", parent) { LocalPosition = new(foot, 0) };
        node.Picture(MachinePictures.FunnelBack, MachinePictures.Funnel, order: order);
        node.Picture(MachinePictures.Press, MachinePictures.PressMiddle, order: order + 10);
        node.Area(MachinePictures.Press.Size, MachinePictures.PressMiddle);
        return node.Add<E0962_Stage02_Spinner>(press =>
            (press._order, press._drum, press._noise) = (order, node.Picture(MachinePictures.Drum, MachinePictures.DrumMiddle, order: order + 11).Node, node.Add<Noise>()));
    }

    /// <summary>A lump jumps into the funnel, and is gone.</summary>
    public async Task Swallow(Dung poop, CancellationToken token)
    {
        poop.Node.SetParent(Node);
        var mouth = Node.ToWorld(new Vector3(MachinePictures.Funnel, 0));
        await poop.Node.JumpTo(mouth, JumpHeight, JumpSeconds).Finished(token);
        poop.Figure.SortingOrder = _order + 1;
        await poop.Node.MoveTo(mouth - new Vector3(0, FunnelDepth, 0), 0.3f).Ease(Ease.InQuad).Finished(token);
        poop.Node.Destroy();
    }

    /// <summary>Presses what it has swallowed, in whole turns. One hears it until the drum stands.</summary>
    public async Task Press(float seconds)
    {
        if (_hasPressed)
            _noise.Begin(E0962_SoundKey.e0962_rolling_1);
        else
            SoundLoader.PlaySfxFromKey(E0962_SoundKey.e0962_rolling_1);
        _hasPressed = true;
        await Spin(seconds);
        _noise.Fade(Lifetime.Token).Quietly().Forget();
    }

    /// <summary>Somebody has touched it: the drum turns, unless it does so already.</summary>
    public Task Try()
    {
        if (_isSpinning)
            return Task.CompletedTask;
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.e0962_dryer_b);
        return Spin(TrySeconds);
    }

    private async Task Spin(float seconds)
    {
        var time = ++_times;
        var turns = MathF.Ceiling(seconds * TurnsASecond);
        seconds = turns / TurnsASecond;
        if (!_isSpinning)
            Node.ShakePlace(new(5, 2), seconds, count: (int)(seconds * 10));
        _isSpinning = true;
        _turn?.Kill();
        _turn = _drum.SpinBy(-360 * turns, seconds).Ease(Ease.InOutQuad);
        await Wait.Seconds(seconds, Lifetime.Token);
        if (time == _times)
            _isSpinning = false;
    }
}
