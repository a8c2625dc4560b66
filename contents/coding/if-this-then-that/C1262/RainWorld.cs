namespace Tovana.Contents.Coding.C1262;

/// <summary>Rain falls to where the device is tilted. Frogs are happy about it, and leap when they are touched.</summary>
public sealed class RainWorld : ColorWorld, IKnowsNextMoves
{
    private const float PlaySeconds = 10, Above = 760, Steepest = 50, TurnPace = 4, FadeSeconds = 0.4f, TouchSize = 210;

    public List<SkeletonRenderer> frogs = [];

    private Node _sky = null!, _clouds = null!;
    private ParticleSystem _rain = null!;
    private float _angle;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Node.IsActive && Interact.Above(Node) is { CanInteractAndNotInteracting: true } ? frogs.Take(1).Select(static frog => new Move.Tap(frog.Node)) : [];

    protected override float Lasts => PlaySeconds;

    protected override float SilentFor => 0;

    protected override void OnCreate()
    {
        _sky = new("rainy sky", Node);
        _rain = _sky.Effect(Particles.Rain, "rain", new(0, Above), order: ThingOrder + 10);
        _clouds = new("dark clouds", Node);
        _clouds.AddDarkClouds();
        _clouds.Find<SpriteRenderer>()!.SortingOrder = ThingOrder - 1;
        _clouds.IsSwitchedOn = false;
        foreach (var frog in frogs)
        {
            frog.Node.IsSwitchedOn = false;
            frog.Node.Area(new(TouchSize), new(0, TouchSize / 2));
            WhenTapped(frog.Node, _ =>
            {
                SoundLoader.PlaySfxFromKey(C1262_SoundKey.Frog);
                frog.State.PlayOnce("jump", then: "dance");
            });
        }
        base.OnCreate();
    }

    protected override async Task Happen(CancellationToken token)
    {
        _clouds.ExFadeActive(true, FadeSeconds);
        _rain.Play();
        var sound = SoundLoader.PlaySfxLoopFromKey(C1262_SoundKey.c1262_rain, FadeSeconds);
        foreach (var frog in frogs)
        {
            frog.Node.ExFadeActive(true, FadeSeconds);
            frog.State.Set(0, "dance", loop: true);
        }
        try
        {
            await Wait.Seconds(PlaySeconds, token);
        }
        finally
        {
            sound?.Destroy();
        }
        _rain.Stop();
        _clouds.ExFadeActive(false, FadeSeconds);
        foreach (var frog in frogs)
            frog.Node.ExFadeActive(false, FadeSeconds);
    }

    protected override void OnUpdate()
    {
        var tilt = Game.Input.Tilt.CurrentValue;
        var angle = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(tilt.X, MathF.Max(0.1f, -tilt.Y))), -Steepest, Steepest);
        _sky.LocalAngles = new(0, 0, _angle = float.Lerp(_angle, angle, 1 - MathF.Exp(-TurnPace * Game.Clock.Step)));
    }
}
