using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>
/// Helps whoever doesn't know yet how things are carried: who taps them, or lets go of them beside all places. Neither is an answer.
/// </content>
public partial class StageBase
{
    private const float LiftSeconds = 1, ShortestLift = 200, LeastLift = 100, Shorter = 0.85f;
    private const int StraysBeforeHand = 3;

    /// <summary>Whoever paints or draws on within this time after a stroke that has brought nothing is busy, and nobody talks into that.</summary>
    private const float SecondsToGoOn = 1;

    /// <summary>So much of a line is heard by then that answers what has just been done.</summary>
    private const float JustNow = 0.1f;

    /// <summary>Those in a row.</summary>
    private int _slips, _strays;

    /// <summary>
    /// Whether it is a mistake, too, when the child lets go of something beside all places: mostly where nothing else could be wrong. It hears the end of the task
    /// then, unless the lecture gives a reason of its own.
    /// </summary>
    protected virtual bool CountsSlips => false;

    /// <summary>Whether the whole way of a thing would give an answer away.</summary>
    private bool HasChoice => ToChooseFrom.Length > 1 || NextMoves.FirstOrDefault() is not Move.Drag;

    /// <summary>Says the task to whoever has done what leads nowhere, unless the lecture has words of its own for it: silence isn't an answer.</summary>
    /// <param name="rest">So long the child has time to go on by itself.</param>
    internal void AskAfterNothing(float rest = 0) => Show(async token =>
    {
        await Wait.NextFrame(token);
        var sound = SoundManager.Instance;
        if (sound is { IsPlayingNar: true, Line: { } line } && (sound.Heard < JustNow || IsTask(line.Name)))
            return;
        // What was said before, such as the name of the thing, is no answer.
        await SoundLoader.Quiet(token);
        await Wait.Seconds(rest, token);
        if (!SoundManager.Instance.IsPlayingNar)
            await RepeatTask(token);
    });

    /// <summary>Says that a place is taken, or asks again, encourages at every third slip, and shows the way from the sixth on; where the child has to choose, not to its end.</summary>
    /// <param name="taken">Where something else lies already, though another place waits for the piece.</param>
    private void HelpAfterSlip(LoosePiece? piece, DropPlace? taken)
    {
        _slips++;
        // A lecture may have words of its own for it.
        if (taken is not null && !SoundManager.Instance.IsPlayingNar)
            SoundLoader.PlayFromKey(CommonSound_SoundKey.PlaceTaken);
        else if (!Encourage(_slips))
            AskAfterNothing();
        if (MindSet.NeedsHelp(_slips))
            Show(piece is not null && (HasChoice || HasWrongPlace(piece)) ? token => Lift(piece, token) : ShowWay);
    }

    /// <summary>Also the only thing that there is may have several places to choose from.</summary>
    private bool HasWrongPlace(LoosePiece piece) => !IsAllRight && FreePlaces(piece).Any(place => !place.Wants(piece));

    /// <summary>The way of a line, a lever or a rubbing finger gives no answer away, so it is shown soon. Before that the task is said once more.</summary>
    private void HelpAfterStray()
    {
        if (Interact is not { CanInteract: true })
            return;
        if (++_strays % StraysBeforeHand == 0)
            Show(AskAndShowWay);
        // What is being said may tell already why it was in vain.
        else if (_strays % StraysBeforeHand == 1 && !SoundManager.Instance.IsPlayingNar)
            AskAfterNothing(SecondsToGoOn);
    }

    /// <summary>Whoever has pulled what is only to be touched hears the task, and sees what there is to touch, unless it plays freely.</summary>
    private void HelpAfterPull()
    {
        if (NextMoves.FirstOrDefault() is not Move.Confirm)
            Show(AskAndShowWay);
    }

    private Task AskAndShowWay(CancellationToken token) =>
        Task.WhenAll(SoundManager.Instance.IsPlayingNar ? Task.CompletedTask : RepeatTask(token), ShowWay(token));

    private IEnumerable<DropPlace> FreePlaces(LoosePiece piece) =>
        shareData?.Node.FindAll<DropPlace>(Among.Active).Where(place => place.IsFree && !place.Node.IsBelow(piece.Node)) ?? [];

    private void Show(NoReactionGuide.GuideDelegate demonstration)
    {
        if (NoReactionGuide is { } guide)
            guide.ShowNow(demonstration);
        else
            demonstration(Visit).Forget();
    }

    /// <summary>Lets the hand take just this thing, and let go halfway: that gives no answer away.</summary>
    private async Task Lift(LoosePiece piece, CancellationToken token)
    {
        await Wait.While(() => piece is { IsAlive: true, IsGoingHome: true }, token);
        // It may have fallen, and others lie there.
        if (!piece.IsAlive && shareData!.Node.FindAll<LoosePiece>(Among.Active).FirstOrDefault(static other => other.IsLoose) is { } other)
            piece = other;
        // Whoever has taken something meanwhile needs no hand.
        if (!piece.IsAlive || Interact is { IsInteracting: true })
            return;
        var start = piece.Node.ExGetSeenMiddle();
        var places = FreePlaces(piece).Select(place => place.GoalOf(piece)).Where(IsInView).ToArray();
        // It is moved along a way, and not brought anywhere.
        if (places.Length == 0 && NextMoves.FirstOrDefault() is Move.Trace)
        {
            ShowStep();
            return;
        }
        var way = places.Length == 0 ? default : ((places.Aggregate(static (sum, place) => sum + place) / places.Length) - start) / 2;
        await Lift(start, way, token, [.. FreePlaces(piece)]);
    }

    /// <summary>A long row goes on beyond the edge.</summary>
    private bool IsInView(Vector3 place) => Game.Screen.MainCamera?.WorldToViewport(place) is not { } spot || spot is { X: > 0 and < 1, Y: > 0 and < 1 };

    /// <summary>Where it is a mistake to let go halfway, nobody shall see it done: whoever only pulls and taps on and on sees all of it, as after so many mistakes.</summary>
    private Task Lift(DragObject thing, CancellationToken token) =>
        CountsSlips ? MindSet.NeedsHelp(++_strays) ? ShowNextMove(token) : ShowWay(token) : thing is LoosePiece piece ? Lift(piece, token) : Lift(thing.Node.ExGetSeenMiddle(), default, token);

    private async Task Lift(Vector3 start, Vector3 way, CancellationToken token, params DropPlace[] places)
    {
        if (way.Length() < ShortestLift)
            way = new(0, ShortestLift, 0);
        // Whoever lets go just there has chosen nothing yet.
        while (way.Length() > LeastLift && Array.Exists(places, place => place.Covers(start + way)))
            way *= Shorter;
        if (HandGuideUtils.Drag(shareData?.HandGuide, start, start + way, LiftSeconds) is { } hand)
            await hand.SequenceToUniTask(token);
    }
}
