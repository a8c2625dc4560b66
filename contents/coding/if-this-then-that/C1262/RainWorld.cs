namespace Tovana.Contents.Coding.C1262;

/// <summary>Rain falls to where the device is tilted, and frogs are happy about it.</summary>
public sealed class RainWorld : ColorWorld
{
    private const float PlaySeconds = 10, Above = 760, Steepest = 50, TurnPace = 4, FadeSeconds = 0.4f;

    public List<SkeletonRenderer> frogs = [];

    private Node _sky = null!;
    private ParticleSystem _rain = null!;
    private float _angle;

    public override bool HasToys => false;

    protected override void OnCreate()
    {
        _sky = new("rainy sky", Node);
        _rain = _sky.Effect(Particles.Rain, "rain", new(0, Above), order: ThingOrder + 10);
        frogs.ForEach(static frog => frog.Node.IsSwitchedOn = false);
        base.OnCreate();
    }

    protected override async Task Happen(CancellationToken token)
    {
        _rain.Play();
        foreach (var frog in frogs)
        {
            frog.Node.ExFadeActive(true, FadeSeconds);
            frog.State.Set(0, "dance", loop: true);
        }
        await Wait.Seconds(PlaySeconds, token);
        _rain.Stop();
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
