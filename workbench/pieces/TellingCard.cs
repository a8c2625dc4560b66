/*
 * Passes each touch and drag event on as a sentence to tell, which whoever uses the card can set.
 */
namespace Tovana.SchoolDebug.Pieces;

/// <summary>Tells each thing that happens to it.</summary>
public sealed class TellingCard : DragAndTouch_CanvasObject
{
    /// <summary>
    /// Does nothing until it is set, so the handlers needn't check for null.
    /// </summary>
    public Action<string> tell = static _ => { };

    protected override void PointerDown(PointerEvent eventData) => tell("A finger comes.");

    protected override void PointerUp(PointerEvent eventData) => tell("The finger goes.");

    protected override void BeginDrag(PointerEvent eventData) => tell("It is pulled ...");

    protected override void EndDrag(PointerEvent eventData) => tell("It lies where it was dropped.");
}
