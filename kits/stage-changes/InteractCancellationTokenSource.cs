/*
 * Turns three events of an Interact into one cancellation: a count above 0, a gate that closes, or
 * a click. Reaction and disposal both end in StopListening, which empties the field so that the
 * handlers are removed only once. With a null Interact nothing is subscribed, and only the owner
 * can cancel.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Cancels itself at the child's first reaction: for hints that must stop when the child does something.</summary>
public sealed class InteractCancellationTokenSource : CancellationTokenSource
{
    private Interact? _interact;

    public InteractCancellationTokenSource(Interact? interact)
    {
        _interact = interact;
        if (interact is null)
            return;
        interact.OnInteractionCountChange += OnCount;
        interact.OnCanInteractChange += OnGate;
        interact.OnClickInteraction += React;
    }

    public bool Disposed { get; private set; }

    protected override void Dispose(bool disposing)
    {
        if (disposing && !Disposed)
            StopListening();
        Disposed = true;
        base.Dispose(disposing);
    }

    private void OnCount(int count)
    {
        if (count > 0)
            React();
    }

    private void OnGate(bool canInteract)
    {
        if (!canInteract)
            React();
    }

    private void React()
    {
        // Unsubscribes first, because Cancel runs the token's callbacks at once and an event
        // raised by them would lead back here.
        StopListening();
        Cancel();
    }

    private void StopListening()
    {
        if (_interact is not { } interact)
            return;
        _interact = null;
        interact.OnInteractionCountChange -= OnCount;
        interact.OnCanInteractChange -= OnGate;
        interact.OnClickInteraction -= React;
    }
}
