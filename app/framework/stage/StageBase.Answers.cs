using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Right and wrong answers.</content>
public partial class StageBase
{
    /// <summary>Encouragement comes when nobody has spoken or touched anything for so long.</summary>
    private const float SecondsOfCalm = 0.8f;

    private const int TimesUntilTask = 3;

    private readonly WrongAnswer _wrongAnswer = new();

    /// <summary>Ends with what the child does next. Only what belongs to a <see cref="PlayUntil"/> sees it: whatever else goes on in the stage outlives it.</summary>
    private readonly AsyncLocal<CancellationToken> _ending = new();
    private (string Line, int Times) _told = ("", 0);

    /// <summary>
    /// So long nothing can be touched after a mistake: the wrong thing still shakes, or glides home. With 0 all stays open; with infinity the child can go on when
    /// the mistake has been answered to its end.
    /// </summary>
    protected virtual float SecondsAfterMistake => 0.6f;

    /// <summary>Whether a wrong thing that was touched in a turn shakes its head; else only what the lecture itself shows and says tells that it is wrong.</summary>
    internal protected virtual bool ShakesWrongOnes => true;

    /// <summary>So long a lecture has time to say a line of its own about a mistake, when the child can act again.</summary>
    protected virtual float SecondsBeforeReason => 0.25f;

    private CancellationToken Ending => _ending.Value is { CanBeCanceled: true } ending ? ending : Visit;

    /// <summary>Plays something that can be cut off: with this token each <see cref="Say"/> and <see cref="Pause"/> in it ends, and nothing comes after it.</summary>
    public async Task PlayUntil(Func<Task> play, CancellationToken token)
    {
        _ending.Value = token;
        await play();
    }

    /// <summary>
    /// Answers a mistake, and opens the turn again after <see cref="SecondsAfterMistake"/>: the child needn't listen to the end. Its next answer cuts the reply off,
    /// with all that was to follow here.
    /// </summary>
    /// <param name="reply">What is seen and said.</param>
    protected Task Reply(Func<Task> reply) => Answer(reply, SecondsAfterMistake);

    /// <summary>
    /// Answers something right after which more is missing. The child can take the next thing at once, and that cuts off what is said, with all that was to
    /// follow here: whatever has to happen in any case waits with <see cref="Visit"/>.
    /// </summary>
    /// <param name="praise">What is seen and said.</param>
    /// <param name="secondsClosed">How long it takes until the next thing can be taken.</param>
    public Task GoOn(Func<Task> praise, float secondsClosed = 0) => Answer(praise, secondsClosed);

    /// <summary>After a mistake that the lecture has answered itself, nothing can be touched for so long.</summary>
    protected async Task CloseFor(float seconds)
    {
        CloseTurn();
        await Pause(seconds);
        ReopenTurn();
    }

    private Task Answer(Func<Task> answer, float secondsClosed) =>
        Answer(answer, float.IsInfinity(secondsClosed) ? null : secondsClosed > 0 ? Pause(secondsClosed) : Task.CompletedTask);

    /// <param name="closed">The child can act when this has ended; without it when all is said.</param>
    private async Task Answer(Func<Task> answer, Task? closed)
    {
        var untilAnswer = CancellationTokenSource.CreateLinkedTokenSource(Ending);
        var told = PlayUntil(answer, untilAnswer.Token);
        await (closed ?? told);
        ReopenTurn();
        Interact!.OnCanInteractChange += CutOff;
        // Not every answer closes the turn.
        using var answered = StageResult?.tryCount.Skip(1).Subscribe(_ => End());
        try
        {
            await told;
        }
        finally
        {
            Interact.OnCanInteractChange -= CutOff;
        }

        void CutOff(bool isOpen)
        {
            if (!isOpen)
                End();
        }

        void End() => EndRemark(untilAnswer);
    }

    /// <summary>
    /// Says something of a right answer while the child goes on. Whoever is right again hears it, too; a mistake cuts it off, with all that was to follow here,
    /// since from then on one hears why that was wrong. So does a piece for which there is no room: one hears just that.
    /// </summary>
    protected async Task TellUntilMistake(Func<Task> remark)
    {
        var untilMistake = CancellationTokenSource.CreateLinkedTokenSource(Ending);
        using var erred = StageResult?.wrongCount.Skip(1).Subscribe(_ => EndRemark(untilMistake));
        Interact!.Slipped += CutOff;
        try
        {
            await PlayUntil(remark, untilMistake.Token);
        }
        finally
        {
            Interact.Slipped -= CutOff;
        }

        void CutOff(LoosePiece? piece, DropPlace? taken)
        {
            if (taken is not null)
                EndRemark(untilMistake);
        }
    }

    private void EndRemark(CancellationTokenSource told)
    {
        // What begins in this moment is about the new answer.
        if (!told.IsCancellationRequested && SoundManager.Instance is { HasJustBegun: false } sound)
            sound.Purpose = Purpose.Outdated;
        told.Cancel();
    }

    /// <summary>Counts a mistake, and tells its reason as soon as nobody speaks. Who needs stronger help then sees what is right.</summary>
    /// <param name="line">The key of the reason; empty where the child only hears what it has chosen.</param>
    protected Task MissAndReply(string line) => MissAndReply(() => SayReason(line));

    /// <summary>The same for something that was brought to a wrong place. Beside all places no reason is true: there the child hears what it has to do.</summary>
    /// <param name="why">The key of why it doesn't belong there.</param>
    protected Task MissAndReply(Drop drop, Func<DropPlace, string> why) => MissAndReply(drop.Place is { } place ? why(place) : "");

    /// <param name="reason">What is seen and said, as for <see cref="Reply"/>.</param>
    protected Task MissAndReply(Func<Task> reason)
    {
        CloseTurn();
        return Explain(reason, Miss());
    }

    /// <summary>
    /// Tells why something was wrong. What was said twice, and hasn't helped, doesn't help the third time: the child hears the task again. Without a line of
    /// its own the lecture leaves it to <see cref="WrongAnswer"/>, which finds another reason for each answer.
    /// </summary>
    protected virtual Task SayReason(string line)
    {
        if (line.Length == 0)
            return Say(line);
        _told = (line, line == _told.Line ? _told.Times + 1 : 1);
        // Where the hand shows it next, that needn't wait for a long task.
        return Say(_told.Times % TimesUntilTask == 0 && _task.Length > 0 && !NeedsHelp ? RestOf(_task) ?? _task : line);
    }

    /// <summary>Counts a right answer.</summary>
    public void Hit()
    {
        // What was said since a mistake was about it.
        if (Mistakes > 0)
            SoundLoader.ForgetLine();
        CutTask();
        (_slips, _strays, _toldAt) = (0, 0, 0);
        _wrongAnswer.Remember(Interact?.Take(), SoundLoader.TextOf(_task));
        SoundLoader.Miss(null);
        StageResult?.AddCorrectCount();
        Hush();
    }

    /// <summary>Something bursts before all else: here the child was right, or something is full.</summary>
    protected void Burst(Node at, int order = OverAnswers) => Node.Effect(Particles.Burst, order: order).PlayOnce(at.Position);

    /// <summary>The sum that the child solves, such as "5 + ? = 8": a wrong answer is told with it, and whoever waits for long is asked for it.</summary>
    public string askedSum = "";

    /// <summary>The same as it stands now. The key of the task may be one.</summary>
    protected virtual string AskedSum => askedSum.Length > 0 ? askedSum : _task;
}
