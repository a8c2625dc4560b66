namespace Tovana.Modules.Islands;

/// <summary>Somebody who travels from island to island: on foot, under a parachute or with a rocket on the back. Its node is where its feet stand.</summary>
public sealed class IslandHero : Component
{
    private const float FloatSeconds = 1.8f, FloatHeight = 620, FlySeconds = 2, FlyHeight = 260;

    private Node _parachute = null!, _rocket = null!;

    public SkeletonRenderer Figure { get; private set; } = null!;

    public static IslandHero Add(Node parent, SkeletonData figure, float height, int order = 40)
    {
        var shown = parent.Figure(figure, default, height: height, order: order);
        return shown.Node.Add<IslandHero>(hero =>
        {
            hero.Figure = shown;
            hero._parachute = shown.Node.Picture(Things.Parachute(Colors.Red), new(0, height * 1.55f), height * 1.7f, order - 1).Node;
            hero._rocket = shown.Node.Picture(Pictures.Get("rocket"), new(-height * 0.3f, height * 0.42f), height * 0.95f, order - 1).Node;
            hero._parachute.IsSwitchedOn = hero._rocket.IsSwitchedOn = false;
        });
    }

    /// <summary>Floats down to a place from above.</summary>
    public async Task Parachute(Vector3 to, float seconds = FloatSeconds)
    {
        Node.IsSwitchedOn = _parachute.IsSwitchedOn = true;
        Figure.State.Set(0, "parachute", loop: true);
        await Node.MoveTo(to, seconds).From(to + new Vector3(0, FloatHeight, 0)).Ease(Ease.OutSine).Finished(Lifetime.Token);
        _parachute.IsSwitchedOn = false;
        Figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Flies to a place in a curve.</summary>
    public async Task Fly(Vector3 to, float seconds = FlySeconds, float height = FlyHeight)
    {
        Figure.State.Set(0, "fly", loop: true);
        await Node.JumpTo(to, height, seconds).Ease(Ease.InOutSine).Finished(Lifetime.Token);
        Figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Flies to a place with a rocket on its back.</summary>
    public async Task Rocket(Vector3 to, float seconds = FlySeconds)
    {
        _rocket.IsSwitchedOn = true;
        _rocket.Pulse(1.2f);
        await Fly(to, seconds);
        _rocket.IsSwitchedOn = false;
    }
}
