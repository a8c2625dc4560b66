namespace Tovana.Contents.Exp.E1861.Scripts;

/// <summary>The child picks what is ripe, and leaves the rest on the tree.</summary>
public sealed class E1861_FruitStage : SortStage<ShareData>
{
    private const float BreathSeconds = 0.5f, JoySeconds = 2;

    private int _refused;
    private bool _isTold, _hasPicked;

    /// <summary>What the farmer says about what isn't ripe: each line is true of all of it, and none comes twice in a row.</summary>
    public string[] hints = [];

    protected override bool KeepsMistakes => false;

    /// <summary>Picking goes on at once.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override SortSounds Sounds { get; } = new(
        E1861_SoundKey.Choice, E1861_SoundKey.c0262_01_waterpop, E1861_SoundKey.InBasket, E1861_SoundKey.c0263_11_blockfail, E1861_SoundKey.mn509_01_clear);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var fruit in choices)
            fruit.Get<LoosePiece>()!.OnBeginDragEvent += (_, _) => _hasPicked = true;
    }

    /// <summary>Whoever hasn't begun when the task is told sees how it is done, in each orchard.</summary>
    protected override async Task Run()
    {
        await base.Run();
        await SoundLoader.Quiet(Visit);
        _isTold = true;
        if (!_hasPicked)
            ShowStep(ShowWay);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowWay(token);
    }

    /// <summary>The hand brings one of the ripe fruits to the basket, and perhaps another one the next time.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        var basket = Vessels.First();
        Node[] ripe = _isTold ? [.. basket.things.Where(static fruit => fruit.Get<LoosePiece>() is { Place: null })] : [];
        if (ripe.Length > 0 && HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(ripe.ExPick(), basket.Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>All of it hangs there at once.</summary>
    protected override Task Offer()
    {
        choices.ChangePlaces();
        SoundLoader.PlaySfxFromKey(Sounds.Choice);
        foreach (var fruit in choices)
            fruit.PopUp();
        return Task.CompletedTask;
    }

    /// <summary>What falls beside only goes back.</summary>
    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(E1861_SoundKey.c0162_07_down_02);

    protected override string WhyNot(Node choice) => hints[_refused++ % hints.Length];

    protected override string LastRemark(Node choice) => "";

    /// <summary>All are glad first, and then that is said.</summary>
    protected override async Task Enjoy()
    {
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Done);
        Node.Effect(Particles.Clear).PlayOnce();
        Act("clear");
        foreach (var basket in Vessels)
            basket.Rejoice();
        await Pause(JoySeconds);
        await Say(smile);
        await Pause(BreathSeconds);
    }

    /// <summary>What isn't ripe stays where it grows.</summary>
    protected override void ClearAway(IEnumerable<Node> rest) { }
}
