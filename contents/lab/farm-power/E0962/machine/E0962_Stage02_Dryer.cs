namespace Tovana.Contents.Exp.E0962;

/// <summary>A tunnel full of warm air, with a window. What stands in it gets dry; without anything it only blows.</summary>
public sealed class E0962_Stage02_Dryer : Component
{
    private const float DrySeconds = 2.2f, Turns = 4, FadeSeconds = 0.3f;

    private Node _fan = null!, _heat = null!;
    private ParticleSystem _steam = null!;
    private Tween? _turn;
    private int _times;
    private bool _isWorking;

    /// <param name="foot">The middle of its lower edge, which lies on the belt.</param>
    /// <param name="order">That of its back; its front lies ten above it.</param>
    public static E0962_Stage02_Dryer Add(Node parent, Vector2 foot, int order)
    {
        var node = new Node("dryer", parent) { LocalPosition = new(foot, 0) };
        node.Picture(MachinePictures.DryerBack, MachinePictures.DryerMiddle, order: order);
        node.Picture(MachinePictures.DryerFront, MachinePictures.DryerMiddle, order: order + 10);
        node.Area(MachinePictures.DryerBack.Size, MachinePictures.DryerMiddle);
        return node.Add<E0962_Stage02_Dryer>(dryer =>
        {
            dryer._fan = node.Picture(Things.Fan(), MachinePictures.DryerFan, 96, order + 11).Node;
            dryer._heat = node.Picture(MachinePictures.Heat, MachinePictures.DryerWindow, order: order + 9).Node;
            dryer._heat.IsSwitchedOn = false;
            dryer._steam = parent.Effect(Particles.Smoke with { Colors = [Color.White.WithAlpha(0.7f)], Duration = 1.4f, Loops = false }, order: order + 12);
        });
    }

    /// <summary>Whether some of a lump is in it.</summary>
    public bool Holds(Dung poop) => MathF.Abs(poop.Node.Position.X - Node.Position.X) < (MachinePictures.DryerBack.Size.X + poop.Area.Width) / 2;

    /// <summary>Dries a lump that stands in it.</summary>
    public async Task Dry(Dung poop, CancellationToken token)
    {
        Blow(E0962_SoundKey.e0962_convey).Forget();
        poop.Become(DungState.Dried);
        await Wait.Seconds(DrySeconds, token);
    }

    /// <summary>Somebody has touched it: it blows, unless it does so already.</summary>
    public Task Try() => _isWorking ? Task.CompletedTask : Blow(E0962_SoundKey.e0962_cylinder);

    /// <summary>What comes in while it blows gets warm air of its own.</summary>
    private async Task Blow(string sound)
    {
        var time = ++_times;
        SoundLoader.PlaySfxFromKey(sound);
        if (!_isWorking)
            Node.ShakePlace(new(4, 2), DrySeconds, count: 24);
        _isWorking = true;
        _heat.ExFadeActive(true, FadeSeconds);
        _steam.PlayOnce(_fan.Position + new Vector3(0, 60, 0));
        _turn?.Kill();
        _turn = _fan.SpinBy(-360 * Turns, DrySeconds).Ease(Ease.InOutQuad);
        await Wait.Seconds(DrySeconds, Lifetime.Token);
        if (time != _times)
            return;
        _heat.ExFadeActive(false, FadeSeconds);
        _isWorking = false;
    }
}
