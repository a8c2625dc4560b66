namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Decides in one place for all things to tap of one kind below its node.</summary>
public abstract class ClickController<T> : Component where T : ClickableObject
{
    protected IReadOnlyList<T> clickableObjects { get; private set; } = [];

    protected abstract bool CanClick(PointerEvent pointer, T clickable);

    protected abstract void OnClick(PointerEvent pointer, T clickable);

    protected override void OnCreate()
    {
        clickableObjects = [.. Node.FindAll<T>()];
        foreach (var clickable in clickableObjects)
        {
            clickable.ClickPredicate += Allows;
            clickable.OnClick += Tell;
        }
    }

    protected override void OnDestroy()
    {
        foreach (var clickable in clickableObjects)
        {
            clickable.ClickPredicate -= Allows;
            clickable.OnClick -= Tell;
        }
    }

    private bool Allows(PointerEvent pointer, ClickableObject clickable) => CanClick(pointer, (T)clickable);

    private void Tell(PointerEvent pointer, ClickableObject clickable) => OnClick(pointer, (T)clickable);
}
