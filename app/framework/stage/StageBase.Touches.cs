using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Things that answer whenever a child taps them. They do so as long as the stage lasts, also those that outlive it.</content>
public partial class StageBase
{
    /// <summary>Those since the last right answer.</summary>
    private int Mistakes => StageResult?.consecutiveWrongCount.Value ?? 0;

    /// <summary>Calls this whenever the child taps a thing in its turn. Asleep (<c>Enabled = false</c>), the thing hears nothing.</summary>
    protected ClickableObject WhenTapped(Node thing, Action call) =>
        Listen(thing, () => Interact is { CanInteractAndNotInteracting: true }, _ => call());

    /// <summary>
    /// Calls this with the finger's place at every tap on a thing, whoever's turn it is: water, toys and instruments always answer. What counts as an
    /// answer asks <see cref="Interact"/> itself.
    /// </summary>
    protected ClickableObject WhenTouched(Node thing, Action<Vector3> call) =>
        Listen(thing, () => Interact is not { IsInteracting: true }, pointer => call(pointer.WorldPosition));

    /// <summary>
    /// Whoever wants to carry away what stays where it is hears why, unless somebody speaks. What a touch does there is another matter; where that does the same,
    /// the thing is <see cref="OnlyShown"/>.
    /// </summary>
    /// <param name="line">The key of what is said; without one it is the task.</param>
    protected void StaysHere(Node thing, string line = "") => StaysHere(thing, line.Length == 0 ? AskAgainIfQuiet : () => SoundLoader.PlayFromKeyIfNonePlaying(line));

    /// <summary>The same where more comes of it.</summary>
    protected void StaysHere(Node thing, Action call) => thing.Add<DragEventObject>().OnEndDragEvent += (_, _) =>
    {
        if (Interact is { CanInteract: true })
            call();
    };

    private ClickableObject Listen(Node thing, Func<bool> isOpen, Action<PointerEvent> call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        disposer.Add(touch.Listen(() => touch.Enabled && !IsOver && isOpen(), pointer =>
        {
            Interact?.ClickInteraction();
            call(pointer);
        }));
        return touch;
    }
}
