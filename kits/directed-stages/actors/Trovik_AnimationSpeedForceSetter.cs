namespace Tovana.Modules.Common.Trovik;

/// <summary>Gives a figure a speed of its own in some of its animations. In all others it goes on as fast as before.</summary>
public sealed class Trovik_AnimationSpeedForceSetter : Component
{
    public List<CustomSpeed> customSpeeds = [];

    private ISkeletonView _figure = null!;
    private string? _prevAnimationName;

    protected override void OnCreate()
    {
        _figure = Node.Get<ISkeletonView>()!;
        _prevAnimationName = _figure.State.Current()?.Name;
    }

    protected override void OnUpdate()
    {
        var now = _figure.State.Current()?.Name;
        if (now == _prevAnimationName || customSpeeds.Find(own => own.animationName == now) is not { } custom)
            return;
        (_prevAnimationName, _figure.TimeScale) = (now, custom.speedRate);
    }

    public sealed record CustomSpeed(string animationName, float speedRate = 1);
}
