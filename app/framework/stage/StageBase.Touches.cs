using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Things that answer whenever a child taps them. They do so as long as the stage lasts, also those that outlive it.</content>
public partial class StageBase
{
    private readonly List<(Node Thing, Action TouchAgain, double Time)> _early = [];

    /// <summary>Whether the turn goes on with the same task just now.</summary>
    private bool _goesOn;

    /// <summary>Where the turn goes on later, nobody remembers what was touched meanwhile.</summary>
    protected virtual float SecondsToRemember => 5;

    /// <summary>Those since the last right answer.</summary>
    private int Mistakes => StageResult?.consecutiveWrongCount.Value ?? 0;

    /// <summary>Calls this whenever the child taps a thing in its turn. Asleep (<c>Enabled = false</c>), the thing hears nothing.</summary>
    protected ClickableObject WhenTapped(Node thing, Action call)
    {
        var wrong = new LastTouch();
        return Listen(thing, () => Interact is { CanInteractAndNotInteracting: true } && !wrong.IsTwice(thing), _ =>
        {
            var mistakes = Mistakes;
            call();
            if (Mistakes > mistakes)
                wrong.Remember(thing);
        });
    }

    /// <summary>
    /// Calls this with the finger's place at every tap on a thing, whoever's turn it is: water, toys and instruments always answer. What counts as an
    /// answer asks <see cref="Interact"/> itself.
    /// </summary>
    protected ClickableObject WhenTouched(Node thing, Action<Vector3> call) =>
        Listen(thing, () => Interact is not { IsInteracting: true }, pointer => call(pointer.WorldPosition));

    /// <summary>Somebody or something stays where it is: whoever carries it away hears the task again.</summary>
    protected void StaysHere(Node thing) => StaysHere(thing, AskAgainIfQuiet);

    /// <summary>Calls this whenever the child, in its turn, has wanted to carry away what stays where it is.</summary>
    protected void StaysHere(Node thing, Action call) => thing.Add<DragEventObject>().OnEndDragEvent += (_, _) =>
    {
        if (Interact is { CanInteract: true })
            call();
    };

    /// <summary>
    /// Nothing counts while a wrong thing still shakes, or a right one flies to its place. But whoever has touched the next right thing meanwhile needn't do so
    /// again: that counts as soon as the turn goes on, unless somebody asks for something new then. Whatever else was touched is forgotten, since a double tap or
    /// a hasty hand is no mistake. Whoever touches all there is after a mistake has corrected nothing: then its last touch has to be right.
    /// </summary>
    private async Task JudgeEarly(bool isOpen)
    {
        if (!isOpen || _early.Count == 0)
            return;
        var early = _early.Where(touch => Game.Clock.Time <= touch.Time + SecondsToRemember).ToList();
        _early.Clear();
        if (early.Count == 0 || (!_goesOn && Mistakes == 0))
            return;
        // Whoever tells the reason of the mistake listens by then: the next answer ends that.
        await Wait.NextFrame(Visit);
        // Whoever has the next thing in hand already answers with that first: if it is wrong, the child hears why.
        var mistakes = Mistakes;
        while (Interact is { IsInteracting: true })
            await Wait.NextFrame(Visit);
        if (Mistakes > mistakes)
            return;
        if (Mistakes > 0 && !early.TrueForAll(IsRight))
            early.RemoveRange(0, early.Count - 1);
        // The first of two things that belong together leaves the turn open for the second.
        while (Interact is { CanInteractAndNotInteracting: true } && early.FindIndex(IsRight) is >= 0 and var next)
        {
            var touchAgain = early[next].TouchAgain;
            early.RemoveAt(next);
            // What is right, too, only waits for this one.
            early = early.ConvertAll(touch => IsRight(touch) ? touch with { Time = Game.Clock.Time } : touch);
            touchAgain();
            await Wait.Seconds(TouchRules.SecondsOfADoubleTap, Visit);
        }
        // A quick child may be several steps ahead.
        _early.AddRange(early);

        bool IsRight((Node Thing, Action TouchAgain, double Time) touch) => touch.Thing.IsAlive && (IsWanted(touch.Thing.Get<LoosePiece>()) || NextMoves
            .Select(static move => move switch { Move.Tap tap => tap.Thing, Move.Drag drag => drag.Thing, _ => null })
            .Any(thing => thing is not null && (thing.IsBelow(touch.Thing) || touch.Thing.IsBelow(thing))));

        // Of several pieces that belong somewhere, the hand would bring only one.
        bool IsWanted(LoosePiece? piece) => piece is { IsLoose: true } && FreePlaces(piece).Any(place => place.Wants(piece));
    }

    /// <summary>Whoever has touched along with what was shown hasn't answered yet.</summary>
    protected void ForgetTouches() => _early.Clear();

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
