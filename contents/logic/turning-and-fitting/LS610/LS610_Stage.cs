namespace Tovana.Contents.Logic.LS610.Scripts;

/// <summary>A card shows which piece a caterpillar wants to eat. The child leads it round from dot to dot, one way or the other.</summary>
public sealed class LS610_Stage : DotsStage, IShowsOnCard
{
    private const float EatSeconds = 3.3f, CardAfter = 1, Hurry = 1500;

    public Caterpillar caterpillar = null!;

    /// <summary>Shows the whole way.</summary>
    public Node card = null!;

    /// <summary>The dots of the way in their order; it ends where it begins.</summary>
    public int[] path = [];

    /// <summary>What is said when the caterpillar comes, and when it has eaten.</summary>
    public string look = "", told = "";

    private bool _isBack;

    Node? IShowsOnCard.OnCard => caterpillar.Node;

    protected override DotSounds Sounds { get; } = new(LS610_SoundKey.appear, LS610_SoundKey.DragTouch, LS610_SoundKey.Drop, LS610_SoundKey.Fail, LS610_SoundKey.Success, "");

    /// <summary>Not every dot belongs to its way.</summary>
    protected override string WhereTo => IsAlmostRound ? LS610_SoundKey.last_line : LS610_SoundKey.narr_0_Rest;

    /// <summary>Whether it has been to all its dots. A child may think then that this was all.</summary>
    private bool IsAlmostRound => Joined == Lines - 1;

    /// <summary>It bites at once.</summary>
    protected override float AppearSeconds => 0.1f;

    protected override int Lines => path.Length;

    /// <summary>Only the first line: the rest of the way is for the child to find.</summary>
    protected override int[] Example => path[..2];

    protected override int[] Drawn => path;

    protected override bool Belongs(int from, int to) =>
        from == At(Joined) && (Joined == 0 ? to == path[1] || to == path[^1] : to == At(Joined + 1));

    /// <summary>The caterpillar has left it.</summary>
    protected override bool IsFinished(int dot) => Enumerable.Range(0, Joined).Any(lines => At(lines) == dot);

    protected override void OnCreate()
    {
        base.OnCreate();
        dots.MayGoBack = false;
        OnlyShown.Add(card, LS610_SoundKey.on_card);
    }

    protected override void Join(int from, int to)
    {
        if (Joined == 0)
            _isBack = to != path[1];
        caterpillar.GoTo(dots.Places[to]);
        base.Join(from, to);
    }

    protected override Task RepeatTask(CancellationToken token) => IsAlmostRound ? Remind(WhereTo, token) : base.RepeatTask(token);

    protected override string Reason(int from, int to)
    {
        caterpillar.Head.State.PlayOnce("wrong");
        card.Pulse();
        return from != At(Joined) ? LS610_SoundKey.wrong_start : IsDrawn(from, to) ? LS610_SoundKey.way_back : LS610_SoundKey.wrong_way;
    }

    protected override async Task Open()
    {
        caterpillar.GoTo(dots.Places[path[0]]);
        SoundLoader.PlaySfxFromKey(LS610_SoundKey.crawl);
        await Wait.While(() => caterpillar.IsCrawling, Visit);
        // From now on it keeps up with the finger.
        caterpillar.Speed = Hurry;
        PointAtCard();
        await Say(look);
    }

    /// <summary>The hand shows how to begin, and the card how it goes on.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        await base.ShowWay(token);
        if (!IsFirstStage || Joined > 0)
            return;
        await Wait.Seconds(CardAfter, token);
        PointAtCard();
    }

    protected override async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(LS610_SoundKey.eat);
        Burst(caterpillar.Head.Node);
        caterpillar.Head.State.Set(0, "clear", loop: true);
        await Task.WhenAll(Say(told), Pause(EatSeconds));
    }

    private void PointAtCard()
    {
        SoundLoader.PlaySfxFromKey(LS610_SoundKey.BlickDot);
        card.Pulse(1.12f, 0.6f, 2);
    }

    /// <summary>Where the caterpillar is after so many lines.</summary>
    private int At(int lines) => path[(_isBack ? (2 * path.Length) - lines : lines) % path.Length];
}
