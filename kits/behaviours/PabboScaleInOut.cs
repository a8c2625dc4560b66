namespace Tovana.Modules.Pabbo;

/// <summary>Lets a thing grow out of nothing with a little spring, and shrink away again.</summary>
public sealed class PabboScaleInOut : Component
{
    public Tween In(float seconds = 0.5f)
    {
        Node.IsSwitchedOn = true;
        return Node.ScaleTo(1, seconds).From(Vector3.Zero).Ease(Ease.OutBack);
    }

    /// <summary>It is switched off when it is gone.</summary>
    public Tween Out(float seconds = 0.5f) => Node.ScaleTo(0, seconds).Ease(Ease.InBack).OnComplete(() => Node.IsSwitchedOn = false);
}
