namespace Tovana.Modules.Talks;

/// <summary>Friends live through something, and the child finds the words that somebody needs.</summary>
public abstract class TalkStage : StageBase
{
    private const float SecondsBetween = 0.35f, SecondsOfPatience = 8, SecondsOfJoy = 2, LiftSeconds = 0.8f, FlySeconds = 0.4f, SecondsInBubble = 0.8f, SecondsForEach = 2.2f;

    private static readonly Vector2 s_lift = new(0, 80);

    private readonly Dictionary<SkeletonRenderer, string> _said = [];
    private ParticleSystem _stars = null!;
    private WordCards? _words;

    /// <summary>Whether a tap is enough: the card flies into the bubble by itself. Whoever hesitates hears all words again then.</summary>
    public bool answersTaps;

    /// <summary>The key of what is said when all cards have been told, if anything: how the child answers.</summary>
    public string how = "";

    protected sealed override async Task Run()
    {
        await Talk();
        if (IsLastStage)
            await Rejoice();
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
        foreach (var card in words.Cards)
        {
            card.Dropped += Judge;
            if (!answersTaps)
                continue;
            card.AnswersTaps = true;
            card.Tapped += _ => Send(card, words.Bubble).Forget();
        }
        _words = words;
        // It is the largest bubble, and whoever shall touch one may take it for an answer.
        WhenTapped(words.Bubble.Node, static () => SoundLoader.PlayFromKeyIfNonePlaying(Talk_SoundKey.Empty));
        words.Ask();
        if (SecondsToSee > 0)
            await Pause(SecondsToSee);
        await Say(task);
        await Introduce(words, task);
        await Wait.While(() => words.Bubble.IsFree, Visit);
        var right = (WordCard)words.Bubble.Pieces[0];
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.right);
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
            SoundLoader.PlayFromKeyIfNotSaying(_said[friend]);
        });
    }

    /// <summary>Does something once, and goes on with what it did. Who sits stays seated.</summary>
    protected static void Act(SkeletonRenderer friend, string animation)
    {
        // Who is still at something goes on with what comes after it.
        var rest = (friend.State.Current() is { Loop: true } now ? now : friend.State.Next())?.Name ?? "idle";
        friend.State.PlayOnce(rest == "sit" ? "sit_talk" : animation, rest);
    }

    /// <summary>Something has been managed: confetti, and a happy sound.</summary>
    protected void Celebrate()
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.joy);
        Node.Effect(Particles.Confetti, order: 80).PlayOnce();
    }

    /// <summary>All is well again: whoever is there is glad.</summary>
    private async Task Rejoice()
    {
        Celebrate();
        foreach (var friend in Node.FindAll<SkeletonRenderer>(Among.Active))
            Act(friend, "clear");
        await Pause(SecondsOfJoy);
    }

    private async Task Introduce(WordCards words, string task)
    {
        var told = ComeOneByOne ? await BringOneByOne(words) : 0;
        words.Offer();
        // Whoever reached for one too early had nothing to choose from.
        if (ComeOneByOne)
            await Wait.While(() => Game.Input.IsDown(), Visit);
        // Words that are still said are heard out.
        if (!ComeOneByOne || !SoundManager.Instance.IsPlayingNar)
            words.Cards[told++].Speak();
        OpenTurn(task);
        foreach (var card in words.Cards.Skip(told))
            if (await Calm(words))
                card.Speak();
        if (!await Calm(words))
            return;
        // All have been told: now they are to be had.
        if (ComeOneByOne)
        {
            SoundLoader.PlaySfxFromKey(Talk_SoundKey.card);
            if (!await Calm(words))
                return;
        }
        if (how.Length > 0)
            SoundLoader.PlayFromKey(how);
        ShowHow();
    }

    /// <summary>All but the last card come, each with its words. Whoever reaches for one gets the others at once. Gives how many have spoken.</summary>
    private async Task<int> BringOneByOne(WordCards words)
    {
        for (var told = 0; told < words.Cards.Count - 1; told++)
        {
            words.Offer(words.Cards[told]);
            words.Cards[told].Speak();
            var next = Game.Clock.Time + SecondsForEach;
            for (var calm = 0f; calm < SecondsBetween || Game.Clock.Time < next; calm += SoundManager.Instance.IsPlayingNar ? 0 : Game.Clock.Step)
            {
                await Wait.NextFrame(Visit);
                if (Game.Input.WentDown())
                    return told + 1;
            }
        }
        return words.Cards.Count - 1;
    }

    /// <summary>Lets whoever acts meanwhile be answered first. False when the child is so busy that more words would only disturb it.</summary>
    private async Task<bool> Calm(WordCards words)
    {
        var (calm, patience) = (0f, SecondsOfPatience);
        while (calm < SecondsBetween && patience > 0 && words.Bubble.IsFree)
        {
            await Wait.NextFrame(Visit);
            patience -= Game.Clock.Step;
            calm = !SoundManager.Instance.IsPlayingNar && Interact is { CanInteractAndNotInteracting: true } ? calm + Game.Clock.Step : 0;
        }
        return calm >= SecondsBetween;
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
        await card.Node.MoveTo(bubble.Node.Position, FlySeconds).Finished(Visit);
        card.Node.SayNo();
        var reply = Refuse(card.Saying.WhyNot!);
        await Pause(SecondsInBubble);
        await card.GoHome();
        await reply;
    }

    private void Judge(Drop drop)
    {
        CloseTurn();
        if (drop.IsRight)
            Hit();
        else
            Refuse(((WordCard)drop.Piece).Saying.WhyNot!).Forget();
    }

    private Task Refuse(string whyNot)
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.wrong);
        Doubt();
        return MissAndReply(whyNot);
    }
}
