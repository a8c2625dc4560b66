namespace Tovana.Contents.Logic.LR610;

/// <summary>A friend tidies up: heaps come to stand in a row, each with more than the one before, or with less. The child finds the next one.</summary>
public sealed class LR610_UIStage : RuskelStage<LR610_Main>, IShowsOnCard
{
    private const float BeforeDirtiesMoveTime = 1, DirtiesInterval = 0.65f, JumpHeight = 50, HideSeconds = 0.2f, FadeSeconds = 0.5f, FXBigDustDuration = 1.2f, FlightSeconds = 1, GladSeconds = 1.2f, CountSeconds = 1;

    public SkeletonRenderer hero = null!;

    /// <summary>Where the friend works.</summary>
    public Vector2 workplace;

    /// <summary>The time after each sound of its work.</summary>
    public float[] swings = [];

    /// <summary>What is heard with the right card, and when its things have come to their place.</summary>
    public (string Right, string Done) cheers;

    /// <summary>From left to right; the last one is missing.</summary>
    public LR610_Heap[] heaps = [];

    /// <summary>Marks the free place.</summary>
    public Node blink = null!;

    /// <summary>What is heard of the friend while it waits with the child: when it looks about, and when it smiles.</summary>
    public string[] sighs = [];

    public string told = "", fail = "", done = "";

    /// <summary>What the friend says in each place.</summary>
    private static readonly string[] s_hello = [LR610_SoundKey.hero_greeting, LR610_SoundKey.hello1, LR610_SoundKey.hello2, LR610_SoundKey.hello3, LR610_SoundKey.hello4];

    private bool _isTidying;

    private LR610_Heap Next => heaps[^1];

    private IEnumerable<Node> Things => heaps.SelectMany(static heap => heap.Things);

    Node IShowsOnCard.OnCard => heaps[^2].Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [blink, .. heaps[..^2].Select(static heap => heap.Node)];

    bool IShowsOnCard.IsWorthShowing => blink.IsSwitchedOn;

    protected override float SecondsAfterMistake => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        blink.IsSwitchedOn = false;
        if (!IsFirstStage)
            foreach (var thing in Things)
                thing.IsSwitchedOn = false;
    }

    protected override async Task Appear()
    {
        if (!IsFirstStage)
        {
            foreach (var thing in Things)
                thing.ExFadeActive(true, FadeSeconds);
            await Pause(FadeSeconds);
        }
        hero.State.PlayOnce("greeting");
        await Task.WhenAll(Say(s_hello[Index]), Pause(GladSeconds));
        var home = hero.Node.Position;
        await Hurry(new(workplace, 0));
        await Arrange();
        await Hurry(home);
        await Pause(FXBigDustDuration);
        Blink(LR610_SoundKey.blink, blink).Forget();
        await Explain(told, [.. heaps[..^1].Select(static heap => heap.Node)]);
        await ShowChoices(LR610_SoundKey.button_appear);
        Sigh(hero, sighs, "idle", "curious", "smile").Forget();
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR610_SoundKey.fail);
        SoundLoader.PlaySfxFromKey(LR610_SoundKey.hero_fail);
        choice.SayNo();
        hero.State.PlayOnce("wrong");
        await Explain(fail, [.. heaps[..^1].Select(static heap => heap.Node)]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR610_SoundKey.button_stageclear);
        SoundLoader.PlaySfxFromKey(cheers.Right);
        customShareData.fXStageClear.PlayOnce(choice.Position);
        blink.IsSwitchedOn = false;
        Next.Take(choice.Find<LR610_Heap>()!, FlightSeconds);
        choice.ExFadeActive(false, FlightSeconds / 2);
        foreach (var other in choices.Where(other => other != choice))
            other.ExFadeActive(false, CountSeconds);
        hero.State.PlayOnce("clear", then: "correct");
        await Pause(FlightSeconds);
        SoundLoader.PlaySfxFromKey(cheers.Done);
        SoundLoader.PlaySfxFromKey(LR610_SoundKey.hero_stageclear1);
        customShareData.fXColorPaper.PlayOnce();
        await Task.WhenAll(Explain(done, [.. heaps.Select(static heap => heap.Node)]), Count());
        if (IsLastStage)
            return;
        foreach (var thing in Things)
            thing.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
    }

    /// <summary>What was missing swells, one thing after the other.</summary>
    private async Task Count()
    {
        foreach (var thing in Next.Things)
        {
            thing.Pulse(1.3f, CountSeconds);
            await Pause(CountSeconds);
        }
    }

    /// <summary>So fast that one sees only dust.</summary>
    private async Task Hurry(Vector3 to)
    {
        var dust = customShareData.fXBigDustBox;
        var middle = new Vector3(0, hero.Data!.Bounds.Height * hero.Size / 2, 0);
        SoundLoader.PlaySfxFromKey(LR610_SoundKey.hero_arrange_swing);
        dust.PlayOnce(hero.Node.Position + middle);
        hero.Node.ExFadeActive(false, HideSeconds);
        await Pause(HideSeconds);
        hero.Node.Position = to;
        hero.Node.ExFadeActive(true, HideSeconds);
        dust.PlayOnce(to + middle);
    }

    private async Task Swing()
    {
        foreach (var seconds in swings)
        {
            SoundLoader.PlaySfxFromKey(LR610_SoundKey.swing);
            await Pause(seconds);
            if (!_isTidying)
                return;
        }
    }

    /// <summary>At first one thing after the other, later a whole heap at once.</summary>
    private async Task Arrange()
    {
        customShareData.fXMiniDustBox.Node.Position = hero.Node.Position;
        customShareData.fXMiniDustBox.Play();
        hero.State.Set(0, "throw", loop: true);
        _isTidying = true;
        Swing().Forget();
        if (IsFirstStage)
            SoundLoader.PlayFromKey(LR610_SoundKey.intro0);
        await Pause(BeforeDirtiesMoveTime);
        foreach (var heap in heaps[..^1])
        {
            // Later one hears only the friend at work, and then the last heap.
            if (IsFirstStage || heap == heaps[^2])
                SoundLoader.PlaySfxFromKey(LR610_SoundKey.movedirty);
            for (var i = 0; i < heap.Things.Length; i++)
            {
                heap.Tidy(i, JumpHeight, DirtiesInterval);
                if (IsFirstStage && i + 1 < heap.Things.Length)
                {
                    await Pause(DirtiesInterval);
                    SoundLoader.PlaySfxFromKey(LR610_SoundKey.movedirty);
                }
            }
            await Pause(DirtiesInterval);
        }
        _isTidying = false;
        customShareData.fXMiniDustBox.Stop();
        hero.State.Set(0, "idle", loop: true);
    }
}
