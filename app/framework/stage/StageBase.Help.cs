using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>
/// Shows how something is done. Which answer is right is shown only to a child who has made many mistakes, or who has done nothing for long.
/// </content>
public partial class StageBase
{
    private const int HintsBeforeAnswer = 2;
    private const float Calling = 1.1f, CallingTheBusy = 1.25f, Helping = 1.34f, Growth = 45;

    /// <summary>Whatever is slower than so many units a second can be pointed at, and nothing takes longer to come.</summary>
    private const float Rush = 150, LongestWay = 1.5f, LongestWait = 5, Rest = 0.1f;

    /// <summary>Whether the child has done nothing at all for so long that it is shown which answer is right.</summary>
    public bool NeedsAnswer => NoReactionGuide is { Hints: > HintsBeforeAnswer };

    private bool IsForTheBusy => NoReactionGuide is { IsForTheBusy: true };

    private IEnumerable<Move> NextMoves =>
        shareData?.Node.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()) ?? [];

    /// <summary>
    /// Stands behind <see cref="OpenTurn()"/>, and shows at once how a new kind of task is done: once in a lecture, until the child acts. Where it has
    /// to choose, all that it can choose from swells. Whoever may play as long as it likes isn't shown how to end that.
    /// </summary>
    /// <param name="alsoWhich">Whether the hand shows the right choice, too. Where <see cref="RepeatsExample"/> says so it does that anyway.</param>
    public void ShowHow(bool alsoWhich = false)
    {
        if (_isTelling)
            _show = () => ShowHow(alsoWhich);
        else if (NextMoves.FirstOrDefault() is { } next and not Move.Confirm && IsNew(next))
            NoReactionGuide?.ShowNow(alsoWhich ? ShowNextMove : ShowWay);
    }

    /// <summary>Stands behind <see cref="OpenTurn()"/>, and shows what comes next, also where the child has done the same before.</summary>
    /// <param name="show">How that is shown, if not by the next move.</param>
    public void ShowStep(NoReactionGuide.GuideDelegate? show = null)
    {
        if (_isTelling)
            _show = () => ShowStep(show);
        else
            NoReactionGuide?.ShowNow(show ?? ShowNextMove);
    }

    /// <summary>The same for a child whose finger may still lie on something, such as the arrow with which it drives: the hand comes when that is free.</summary>
    protected async Task ShowStepWhenFree()
    {
        await Wait.Until(() => Interact is { CanInteractAndNotInteracting: true }, Visit);
        ShowStep();
    }

    /// <summary>Shows what comes next only after so many seconds, when one has heard what it is about, or all has come. Whoever has begun by then needs no hand.</summary>
    protected void ShowStepAfter(float seconds) => ShowStep(async token =>
    {
        await Wait.Seconds(seconds, token);
        await ShowNextMove(token);
    });

    /// <summary>
    /// Says the task again to a child who does nothing, and shows what to do, unless the lecture has a better idea. The token is cancelled when
    /// the child reacts.
    /// </summary>
    protected virtual async Task OnNoReactionGuideStart(CancellationToken token)
    {
        var words = noReactionGuideAttachMindSet ? RepeatTask(token) : Task.CompletedTask;
        // Whoever touches what leads nowhere looks at once.
        if (!IsForTheBusy || ToChooseFrom.Length > 1)
            await words;
        await Task.WhenAll(words, Hint(token));
    }

    /// <summary>Whoever touches what leads nowhere sees what there is to choose from while it hears the task again.</summary>
    private Task Help(CancellationToken token)
    {
        if (IsBegun)
            _halfDone = _task;
        return IsForTheBusy && ToChooseFrom is { Length: > 1 } choices
            ? Task.WhenAll(new ScaleGuide(choices, SizeForTheBusy(choices)).Start(token), OnNoReactionGuideStart(token))
            : OnNoReactionGuideStart(token);
    }

    /// <summary>Small things swell more than large ones, which would cover each other.</summary>
    private static float SizeForTheBusy(Node[] choices) => Math.Clamp(1 + (Growth / choices.Max(static choice => choice.ExGetSeenArea()?.Width ?? Growth)), Calling, CallingTheBusy);

    /// <summary>
    /// Shows a child who waits how it is done, and not which answer is right; whoever has done nothing at all sees that with the third hint.
    /// </summary>
    protected Task Hint(CancellationToken token) => NeedsAnswer ? ShowNextMove(token) : ShowWay(token);

    /// <summary>Lets the hand do what is right now; ends with it.</summary>
    protected async Task ShowNextMove(CancellationToken token)
    {
        // What was just dropped in a wrong place glides home first: the way begins there.
        await Wait.While(() => (shareData?.Node ?? Node).FindAll<LoosePiece>().Any(static piece => piece.IsGoingHome), token);
        var next = NextMoves.FirstOrDefault();
        // What is right may only come by in a moment.
        for (var waited = 0f; next is Move.Wait && waited < LongestWait; waited += Game.Clock.Step)
        {
            await Wait.NextFrame(token);
            next = NextMoves.FirstOrDefault();
        }
        if (next?.Held is { } thing)
        {
            await ComeToRest(thing, token);
            // The child may have been faster.
            next = NextMoves.FirstOrDefault();
        }
        if (next is not null)
            IsNew(next);
        if (next is Move.Confirm)
            await HandGuideUtils.ShowTick(token);
        else if (HandGuideUtils.Show(shareData?.HandGuide, next) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>What still comes into the picture is there first. What never rests is shown where it is.</summary>
    private async Task ComeToRest(Node thing, CancellationToken token)
    {
        var place = thing.Position;
        for (var (waited, still) = (0f, 0f); waited < LongestWay && still < Rest && thing.IsAlive; waited += Game.Clock.Step)
        {
            await Wait.NextFrame(token);
            still = Vector3.Distance(place, thing.Position) < Rush * Game.Clock.Step ? still + Game.Clock.Step : 0;
            place = thing.Position;
        }
    }

    /// <summary>What is right swells, too, when the last mistake was one with which the hand comes: the sixth, the ninth, the twelfth.</summary>
    protected void SwellForHelp(params IEnumerable<Node> right)
    {
        if (!NeedsHelp)
            return;
        foreach (var thing in right)
            thing.Pulse(Helping, 0.8f, 2);
    }

    /// <summary>Whether the child sees for the first time how this is done. It isn't new any more then.</summary>
    private bool IsNew(Move next) => shareData!.Shown.Add((GetType(), next.GetType()));

    /// <summary>Shows what there is to choose from, or how it is done.</summary>
    protected virtual Task ShowWay(CancellationToken token) =>
        RepeatsExample && StageResult is { tryCount.Value: 0 } ? ShowNextMove(token)
        : ToChooseFrom is { Length: > 1 } choices ? new ScaleGuide(choices, Calling).Start(token)
        // Free play: the way out can wait.
        : NoReactionGuide is { Hints: 1 } && NextMoves.FirstOrDefault() is Move.Confirm ? Task.CompletedTask
        : ShowNextMove(token);

    /// <summary>Whether the hand shows what is right with the task, and again to whoever has tried nothing since: it may have looked away.</summary>
    protected virtual bool RepeatsExample => false;

    /// <summary>Whether nothing can be wrong here, however much there is: then the hand gives nothing away, and shows what to do at once.</summary>
    protected virtual bool IsAllRight => false;

    /// <summary>
    /// What the child can choose from, right and wrong: it swells for whoever waits. Where there is no choice, the hand shows what to do. Unless a stage
    /// names it, it is what a turn offers, or what looks as if the child had to choose from it.
    /// </summary>
    protected virtual IEnumerable<Node> Choices => shareData is null ? [] : _turn is { Offered: { Count: > 0 } offered } ? offered : LikelyChoices.Of(shareData.Node, [.. NextMoves]);

    private Node[] ToChooseFrom => IsAllRight || _turn is { isLed: true, Offered.Count: > 0 } ? [] : [.. Choices];
}
