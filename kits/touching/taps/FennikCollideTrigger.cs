namespace Tovana.Contents.Fennik.Common;

/// <summary>Tells when something enters its area, and which of several triggers it is.</summary>
public sealed class FennikCollideTrigger : FennikUIColliderTrigger
{
    public int index;

    public void SetInit(Action<FennikCollideTrigger>? inTriggerEvent, int inIndex)
    {
        index = inIndex;
        base.SetInit(() => inTriggerEvent?.Invoke(this), null);
    }
}
