namespace Tovana.Modules.Common.Fennik;

/// <summary>Tells when something enters or leaves its area, and which area that is.</summary>
public sealed class FennikUIColliderTriggerIndex : FennikUIColliderTrigger
{
    public int index;

    public void SetInit(Action<int>? inEnterAction, Action<int>? inExitAction) =>
        base.SetInit(() => inEnterAction?.Invoke(index), () => inExitAction?.Invoke(index));
}
