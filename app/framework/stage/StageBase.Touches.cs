using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Things that a child taps.</content>
public partial class StageBase
{
    /// <summary>Calls this whenever the child taps a thing in its turn. Asleep (<c>Enabled = false</c>), the thing hears nothing.</summary>
    protected ClickableObject WhenTapped(Node thing, Action call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => touch.Enabled && Interact is { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            Interact!.ClickInteraction();
            call();
        };
        return touch;
    }

    /// <summary>
    /// Calls this with the finger's place at every tap on a thing, whoever's turn it is: water, toys and instruments always answer. What counts as an
    /// answer asks <see cref="Interact"/> itself.
    /// </summary>
    protected ClickableObject WhenTouched(Node thing, Action<Vector3> call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact is not { IsInteracting: true };
        touch.OnClick += (pointer, _) =>
        {
            Interact?.ClickInteraction();
            call(pointer.WorldPosition);
        };
        return touch;
    }
}
