namespace Tovana.Modules.Common.Plavo.TouchDetector;

/// <summary>Something to tap whose rules and listeners get the pointer alone.</summary>
public class PlavoClickableObject : ClickableObject
{
    public PlavoClickableObject()
    {
        base.ClickPredicate += (pointer, _) => ClickPredicate.ExAgree(pointer);
        base.OnClick += (pointer, _) => OnClick?.Invoke(pointer);
    }

    public new event Func<PointerEvent, bool>? ClickPredicate;

    public new event Action<PointerEvent>? OnClick;
}
