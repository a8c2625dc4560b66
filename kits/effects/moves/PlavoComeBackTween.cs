namespace Tovana.Modules.Common.Plavo;

/// <summary>Brings a thing back to where it was first.</summary>
public sealed class PlavoComeBackTween : Component
{
    private Tween? _comebackTween;

    /// <summary>In the world.</summary>
    public Vector3 DefaultPosition { get; set; }

    public bool IsComeBackAnimating => _comebackTween is { IsActive: true };

    /// <summary>Of two calls only the last tells that it has arrived.</summary>
    public Tween ComeBack(float duration, Action? complete = null)
    {
        _comebackTween?.Kill();
        return _comebackTween = Node.MoveTo(DefaultPosition, duration).OnComplete(() => complete?.Invoke());
    }

    protected override void OnCreate() => DefaultPosition = Node.Position;
}
