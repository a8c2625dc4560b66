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
}
