namespace Tovana.Modules.Pabbo;

/// <summary>Lets a thing grow out of nothing with a little spring, and shrink away again.</summary>
public sealed class PabboScaleInOut : Entrance
{
    /// <summary>How large it is when it is there.</summary>
    private Vector3 _full = Vector3.One;

    public PabboScaleInOut() => fTime = 0.5f;

    protected override void OnCreate() => _full = Node.LocalScale is { X: not 0 } size ? size : Vector3.One;

    protected override Tween Come(float seconds, bool isThere) => Node.ScaleTo(_full, seconds).From(isThere ? Node.LocalScale : Vector3.Zero).Ease(Ease.OutBack);

    protected override Tween Go(float seconds) => Node.ScaleTo(0, seconds).Ease(Ease.InBack);
}
