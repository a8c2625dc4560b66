namespace Tovana.Modules.Common.Yarlo;

/// <summary>A figure with its shadow.</summary>
/// <typeparam name="T">The actor's own class.</typeparam>
public abstract class YarloActor<T>(Node go) : VaskSpineAnimationBase(go) where T : YarloActor<T>
{
    private Node? _shadow;

    private T Self => (T)this;

    public T SetShadow(Node? shadow)
    {
        _shadow = shadow;
        return Self;
    }

    public T Show()
    {
        GetGO.IsSwitchedOn = true;
        return ShowShadow();
    }

    public virtual T Hide()
    {
        GetGO.IsSwitchedOn = false;
        return HideShadow();
    }

    public T ShowShadow() => SwitchShadow(true);

    public T HideShadow() => SwitchShadow(false);

    /// <summary>Lets the shadow grow.</summary>
    public void DoShowShadow(float duration)
    {
        ShowShadow();
        _shadow?.ScaleTo(1, duration).From(Vector3.Zero);
    }

    public void DoHideShadow(float duration) => _shadow?.ScaleTo(0, duration);

    private T SwitchShadow(bool isOn)
    {
        if (_shadow is not null)
            _shadow.IsSwitchedOn = isOn;
        return Self;
    }
}
