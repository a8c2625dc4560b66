namespace Tovana.Modules.PairCards;

/// <summary>A friend wants so many of a thing, and gets each pair of cards that the child finds.</summary>
public abstract class WishStage : PairStage
{
    private const string Appeared = "mn607_08_pop", Touched = "mo503_03_touch", First = "ld409_03_success_01", Fail = "lc401_01_fail";
    private const string Found = "mn607_07_marimba", Applause = "mo503_01_clap01_02", Cleared = "mn401_02_stageclear";
    private const float FlySeconds = 0.6f, ThingSize = 1.35f, NotesSeconds = 1.9f, TapSeconds = 1.2f, PickSeconds = 1;

    private static readonly Vector3 s_besideHead = new(190, 280, 0);

    /// <summary>What the friend wants.</summary>
    public Node bubble = null!;

    /// <summary>Where the things lie that the friend has got.</summary>
    public Vector2[] spots = [];

    /// <summary>Those who get a thing each.</summary>
    public SkeletonRenderer[] band = [];

    private Node[] _got = [];

    /// <summary>Whether the hand finds the first pair.</summary>
    public bool isShown;

    /// <summary>The key of what is said when it is the child's turn after that.</summary>
    public string yourTurn = "";

    /// <summary>The key of what is said after a pair when there are others to find.</summary>
    public string more = "";

    /// <summary>The key of what is said to whoever touches a card that has found its partner, when there are others to find.</summary>
    public string taken = "";

    /// <summary>Whether there is applause before the sum is told, and not after it.</summary>
    protected virtual bool ClapsFirst => false;

    protected override IEnumerable<Node> Choices => Free.Select(static card => card.Node);

    protected override void OnCreate()
    {
        base.OnCreate();
        bubble.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        friend.Rest(Visit).Forget();
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(Appeared);
        PopUp(bubble);
        if (isShown)
        {
            await Explain(task, bubble);
            await ShowPair();
            if (NextPair.Length == 0)
            {
                await Finish();
                return;
            }
            task = yourTurn;
        }
        GiveTask(task, bubble);
    }

    protected override void PlayTouch() => SoundLoader.PlaySfxFromKey(Touched);

    protected override void Greet(PairCard card, bool isFirst)
    {
        // A card without a partner leads nowhere.
        if (isFirst && Free.Any(other => other.cardVal + card.cardVal == answer))
            Watch();
    }

    /// <summary>The hand finds a pair, which is taken like one that the child has found.</summary>
    private async Task ShowPair()
    {
        var pair = NextPair;
        foreach (var card in pair)
        {
            HandGuideUtils.Click(shareData?.HandGuide, card.Node.Position);
            await Pause(card == pair[0] ? TapSeconds : PickSeconds);
            PlayTouch();
            card.Select();
            if (card == pair[0])
                Watch();
            var said = SpokenNumber.Say(card.cardVal) + 0.3f;
            if (card == pair[1])
                await Pause(said);
        }
        await Take(pair[0], pair[1]);
    }

    private void Watch()
    {
        friend.State.PlayOnce("correct");
        SoundLoader.PlaySfxFromKey(First);
    }

    /// <summary>The things fly from both cards to the friend, or to the band.</summary>
    protected override async Task Take(PairCard first, PairCard second)
    {
        SoundLoader.PlaySfxFromKey(Found);
        friend.State.PlayOnce("clear");
        var joy = MathF.Max(0.4f, friend.Call(Cry.Joy));
        Shade(true);
        if (ClapsFirst)
            joy = MathF.Max(joy, SoundLoader.PlaySfxFromKey(Applause));
        await Pause(joy);
        await Explain(Formula.Sum(first.cardVal, second.cardVal, answer), first.Node, second.Node, bubble);
        Shade(false);
        if (!ClapsFirst)
            SoundLoader.PlaySfxFromKey(Applause);
        friend.State.PlayOnce("clear");
        foreach (var old in _got)
            old.ExFadeActive(false, FlySeconds / 2);
        _got = [.. first.things, .. second.things];
        foreach (var (i, thing) in _got.Index())
        {
            thing.SetParent(Node);
            thing.MoveTo(band.Length > 0 ? band[i].Node.Position + new Vector3(0, 80, 0) : Node.ToWorld(new Vector3(spots[i], 0)), FlySeconds).Ease(Ease.InOutQuad);
            thing.ScaleTo(ThingSize, FlySeconds);
        }
        // They stay, and show what makes the number. Whoever looks for others sees that these are taken.
        var areLast = NextPair.Length == 0;
        foreach (var card in new[] { first, second })
        {
            Burst(card.Node);
            card.Node.Shade(!areLast);
            if (!areLast)
                TellTaken(card);
        }
        await Pause(FlySeconds + 0.1f);
    }

    /// <summary>Answers whoever still wants this card. A bright edge would say that it can be chosen.</summary>
    private void TellTaken(PairCard card)
    {
        card.Node.Get<BrightEdge>()!.Enabled = false;
        WhenTapped(card.Node, () =>
        {
            PlayTouch();
            SoundLoader.PlayFromKeyIfNonePlaying(taken);
        });
    }

    protected override async Task<bool> Refuse(PairCard first, PairCard second)
    {
        SoundLoader.PlaySfxFromKey(Fail);
        friend.State.PlayOnce("wrong");
        var needsHelp = Miss();
        SoundLoader.PlayFromKeyIfNonePlaying(Wrong(first, second));
        await Pause(0.8f);
        return needsHelp;
    }

    protected override void AskForMore()
    {
        if (more.Length > 0)
            GiveTask(task = more, bubble);
        else
            base.AskForMore();
    }

    protected override async Task Finish()
    {
        // Where the child has only looked on, nothing stays.
        foreach (var card in StageResult!.correctCount.Value == 0 ? cards : Free)
            card.Node.ScaleTo(0, 0.3f);
        foreach (var one in band.Append(friend))
            one.State.Set(0, "clear", loop: true);
        // In the end the music goes on.
        Node.Effect(Particles.Notes, order: 40).PlayOnce(friend.Node.Position + s_besideHead, IsLastStage ? 0 : NotesSeconds);
        await Say(Cleared);
        CompleteStage();
    }
}
