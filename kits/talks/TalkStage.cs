namespace Tovana.Modules.Talks;

/// <summary>Friends live through something, and the child finds the words that somebody needs.</summary>
public abstract partial class TalkStage : StageBase, IKnowsNextMoves
{
    private const float LiftSeconds = 0.8f, FlySeconds = 0.4f, SecondsInBubble = 0.8f;

    private static readonly Vector2 s_lift = new(0, 80);

    private readonly Dictionary<SkeletonRenderer, string> _said = [];
    private ParticleSystem _stars = null!;
    private WordCards? _words;

    /// <summary>Whether a tap is enough: the card flies into the bubble by itself. Whoever hesitates hears all words again then.</summary>
    public bool answersTaps;

    /// <summary>Whether also words that are let go beside the bubble are an answer, and a wrong one. Elsewhere they only come back.</summary>
    public bool countsSlips;

    /// <summary>Whether each card can be taken as soon as it is there, also before the others come.</summary>
    public bool opensAtOnce;

    /// <summary>So long nothing can be touched after words that don't fit.</summary>
    public float secondsClosed = 0.6f;

    /// <summary>Whether the words were found by the child itself.</summary>
    private bool _isFound;

    /// <summary>The right words may still come.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        opensAtOnce && _words is { Bubble.IsFree: true } words && !words.Cards.Any(static card => card.Saying.IsRight && card.Node.IsSwitchedOn) ? [new Move.Wait(LiftSeconds)] : [];

    protected sealed override bool CountsSlips => countsSlips;

    protected sealed override float SecondsAfterMistake => secondsClosed;

    /// <summary>Whether there is only one try: behind the reason against the wrong words the right ones come by themselves.</summary>
    protected virtual bool EndsWithMistake => false;

    /// <summary>The key of what is said when all cards have been told, if anything: how the child answers.</summary>
    public string how = "";

    protected sealed override async Task Run()
    {
        await Talk();
        CompleteStage();
    }

    protected override void OnCreate() => _stars = Node.Effect(Particles.Stars, order: 80);

    /// <summary>The whole stage, with <see cref="Find"/> in it.</summary>
    protected abstract Task Talk();

    /// <summary>Whether each card comes with its words, and the child's turn with the last one; else all come at once.</summary>
    protected virtual bool ComeOneByOne => false;

    /// <summary>How long one sees the empty bubble before the question.</summary>
    protected virtual float SecondsToSee => ComeOneByOne ? 0.5f : 0;

    /// <summary>How long the right words lie in the bubble before they are said.</summary>
    protected virtual float SecondsUntilSaid => 0.5f;

    /// <summary>Somebody answers words that don't fit; the line that tells why follows by itself.</summary>
    protected virtual void Doubt()
    {
    }

    /// <summary>
    /// Asks for words; ends when the child has brought the right ones, and they have been said. The cards speak one after the other. As soon as all are
    /// there the child may act, and hears the others when it rests.
    /// </summary>
    /// <param name="task">The key of the line that asks the child.</param>
    protected async Task Find(WordCards words, string task)
    {
        shareData?.MindSet?.Reset();
        shareData?.HandGuide?.PressSound = Talk_SoundKey.take;
        _isFound = true;
        foreach (var card in words.Cards)
        {
            card.Dropped += drop => Judge(drop, words.Bubble);
            if (!answersTaps)
                continue;
            card.AnswersTaps = true;
            card.Tapped += _ => Send(card, words.Bubble).Forget();
        }
        _words = words;
        // It is the largest bubble, and whoever shall touch one may take it for an answer.
        OnlyShown.Add(words.Bubble.Node, Talk_SoundKey.Empty);
        words.Ask();
        if (SecondsToSee > 0)
            await Pause(SecondsToSee);
        await Say(task);
        await Introduce(words, task);
        await Wait.While(() => words.Bubble.IsFree, Visit);
        var right = (WordCard)words.Bubble.Pieces[0];
        SoundLoader.PlaySfxFromKey(_isFound ? Talk_SoundKey.right : Talk_SoundKey.card);
        if (_isFound)
            _stars.PlayOnce(words.Bubble.Node.Position);
        words.Fill(right);
        // Whoever chose them while they were said hears them out.
        var isSaid = SoundLoader.IsSaying(right.Saying.Line);
        await Pause(SecondsUntilSaid);
        await (isSaid ? SoundLoader.Quiet(Visit) : Say(right.Saying.Line));
    }

    /// <summary>Whoever taps somebody hears again what it said last.</summary>
    protected void SaysAgain(SkeletonRenderer friend, string line)
    {
        var isNew = !_said.ContainsKey(friend);
        _said[friend] = line;
        if (!isNew)
            return;
        var room = friend.LocalBounds;
        friend.Node.Area(new(room.Width, room.Height), room.Center);
        WhenTapped(friend.Node, () =>
        {
            if (InterruptsOthers(friend))
                SoundLoader.PlayFromKeyIfNotSaying(_said[friend]);
            else
                SoundLoader.PlayFromKeyIfNonePlaying(_said[friend]);
        });
    }

    /// <summary>Whether somebody who is tapped says it at once, whoever else speaks.</summary>
    protected virtual bool InterruptsOthers(SkeletonRenderer friend) => false;

    /// <summary>Does something once, and goes on with what it did. Who sits stays seated.</summary>
    protected static void Act(SkeletonRenderer friend, string animation)
    {
        // Who is still at something goes on with what comes after it.
        var rest = (friend.State.Current() is { Loop: true } now ? now : friend.State.Next())?.Name ?? "idle";
        friend.State.PlayOnce(rest == "sit" ? "sit_talk" : animation, rest);
    }

    /// <summary>
    /// Where words are carried, each card rises and sinks back: that shows how, and not which one. Where the first words are an example, the hand carries
    /// them into the bubble until the child has tried.
    /// </summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        if (answersTaps || (RepeatsExample && StageResult is { tryCount.Value: 0 }) || _words is not { Bubble.IsFree: true } words)
        {
            await base.ShowWay(token);
            return;
        }
        foreach (var card in words.Cards.Where(static card => card.Node.IsSwitchedOn))
            await card.Node.PunchPlace(s_lift, LiftSeconds, swings: 1).Finished(token);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        // Where the child may decide, no hand does it.
        if (answersTaps && _words is { Bubble.IsFree: true } words && (!NeedsAnswer || words.Cards.All(static card => card.Saying.IsRight)))
        {
            await RepeatTask(token);
            foreach (var card in words.Cards.Where(static card => card.Node.IsSwitchedOn))
            {
                card.Node.Pulse(1.12f, 0.6f, times: 2);
                await Remind(card.Saying.Line, token);
            }
        }
        else
            await base.OnNoReactionGuideStart(token);
    }

    /// <summary>A tapped card flies to where it would be carried. What doesn't fit comes back.</summary>
    private async Task Send(WordCard card, DropPlace bubble)
    {
        card.Choose();
        CloseTurn();
        if (card.Saying.IsRight)
        {
            Hit();
            card.Settle(bubble);
            return;
        }
        var reply = Refuse(card.Saying.WhyNot!, bubble);
        await card.Node.MoveTo(bubble.Node.Position, FlySeconds).Finished(Visit);
        card.Node.SayNo();
        await Pause(SecondsInBubble);
        await card.GoHome();
        await reply;
    }

    private void Judge(Drop drop, DropPlace bubble)
    {
        CloseTurn();
        if (drop.IsRight)
            Hit();
        else
            Refuse(drop.Place is null ? "" : ((WordCard)drop.Piece).Saying.WhyNot!, bubble).Forget();
    }

    /// <param name="whyNot">The key of the reason; empty for words that nobody has heard.</param>
    private async Task Refuse(string whyNot, DropPlace bubble)
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.wrong);
        if (whyNot.Length > 0)
            Doubt();
        if (!EndsWithMistake)
        {
            await MissAndReply(whyNot);
            return;
        }
        Miss();
        await Say(whyNot);
        _isFound = false;
        Hit();
        _words!.Cards.First(static card => card.Saying.IsRight).Settle(bubble);
    }
}
