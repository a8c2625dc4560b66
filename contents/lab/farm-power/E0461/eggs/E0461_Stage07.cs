namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The child gathers ten eggs: five in the grass, and five beside a horse and two sheep, of whom it hears something meanwhile.</summary>
public sealed class E0461_Stage07 : FennikExpStage
{
    private const float BasketSeconds = 1, BasketBelow = 500, SecondsToSee = 2, SecondsToSeeAll = 3, SecondsToFirstTale = 1, SecondsBetweenTales = 4, SecondsOfCall = 1, SecondsBetweenCalls = 7, SecondsToPraise = 1, SecondsToJoy = 1.5f, SecondsOfJoy = 0.5f;

    /// <summary>The yards in which the eggs lie, and the one in which all are admired.</summary>
    public Node step1Parent = null!, step2Parent = null!, step3Parent = null!;
    public SortBox basket = null!;
    public IReadOnlyList<LoosePiece> eggs = [], moreEggs = [];
    public FarmAnimal horse = null!, sheep1 = null!, sheep2 = null!;
    public ParticleSystem clearParticle = null!, particle = null!;

    private int _eggCount;

    private bool AreEggsLeft => _eggCount < eggs.Count + moreEggs.Count;

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => true;

    protected override void OnCreate()
    {
        step2Parent.IsSwitchedOn = step3Parent.IsSwitchedOn = false;
        basket.Node.LocalPosition -= new Vector3(0, BasketBelow, 0);
        foreach (var egg in eggs.Concat(moreEggs))
        {
            egg.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E0461_SoundKey.c0262_01_waterpop);
            egg.Dropped += drop => Judge(drop).Forget();
        }
    }

    protected override async Task Run()
    {
        await Say(E0461_SoundKey.kr_E0461_bi_07);
        await BringBasket();
        GiveTask(E0461_SoundKey.kr_E0461_bi_08);
        ShowHow();
        await Gather(eggs.Count, SecondsToSee);
        await ChangeScene(() =>
        {
            (step1Parent.IsSwitchedOn, step2Parent.IsSwitchedOn) = (false, true);
            basket.Node.LocalPosition -= new Vector3(0, BasketBelow, 0);
        });
        GiveTask(E0461_SoundKey.kr_E0461_bi_23);
        BringBasket().Forget();
        TellOfAnimals().Forget();
        await Gather(eggs.Count + moreEggs.Count, SecondsToSeeAll);
        await ChangeScene(() => (step2Parent.IsSwitchedOn, step3Parent.IsSwitchedOn) = (false, true));
        await Pause(SecondsToPraise);
        var praise = Say(E0461_SoundKey.kr_E0461_bi_21);
        await Pause(SecondsToJoy);
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.mn509_01_clear);
        clearParticle.PlayOnce();
        await praise;
        await Pause(SecondsOfJoy);
        CompleteStage();
    }

    /// <summary>It comes up from below.</summary>
    private Task BringBasket()
    {
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.Basket);
        return basket.Node.MoveLocalYTo(basket.Node.LocalPosition.Y + BasketBelow, BasketSeconds).Finished(Visit);
    }

    private async Task Gather(int count, float secondsToSee)
    {
        await Wait.Until(() => _eggCount == count, Visit);
        CloseTurn();
        await Task.WhenAll(SoundLoader.Quiet(Visit), Pause(secondsToSee));
    }

    private async Task Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(E0461_SoundKey.d0262_04_smalldown);
            _eggCount++;
            // The first one here is welcomed at once, and whoever looks for the last one hears it.
            if (_eggCount == eggs.Count + 1)
                SoundLoader.PlayFromKey(E0461_SoundKey.SixEggs);
            else if (_eggCount == eggs.Count + moreEggs.Count - 1)
                SoundLoader.PlayFromKey(E0461_SoundKey.kr_E0461_bi_13);
            SayWhenQuiet(_eggCount switch
            {
                1 => E0461_SoundKey.kr_E0461_bi_09,
                2 => E0461_SoundKey.kr_E0461_bi_10,
                3 => E0461_SoundKey.kr_E0461_bi_11,
                4 => E0461_SoundKey.kr_E0461_bi_13,
                5 => E0461_SoundKey.kr_E0461_bi_14,
                _ => "",
            });
            await basket.TakeIn(drop.Piece.Node);
            particle.PlayOnce(basket.Node.Position);
            basket.Node.Pulse(1.05f);
            return;
        }
        // An egg that falls is sent home whole; now and then one hears how to carry it.
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.c0162_07_down_02);
        MissAndHelp();
        if (Misses is 1 || Misses % 3 == 0)
            SayWhenQuiet(E0461_SoundKey.kr_E0461_bi_12);
    }

    /// <summary>What is told about horse and sheep isn't cut off by an egg.</summary>
    private static void SayWhenQuiet(string line)
    {
        if (line.Length > 0 && !SoundManager.Instance.IsPlayingNar)
            SoundLoader.PlayFromKey(line);
    }

    private async Task TellOfAnimals()
    {
        // Whoever only listens is asked again behind it.
        NoReactionGuide?.StopDelayGuide();
        foreach (var (animal, line) in new[] { (horse, E0461_SoundKey.kr_E0461_bi_15), (sheep1, E0461_SoundKey.kr_E0461_bi_17), (sheep2, E0461_SoundKey.kr_E0461_bi_18) })
        {
            await SoundLoader.Quiet(Visit);
            // The other sheep answers the first.
            await Pause(animal == horse ? SecondsToFirstTale : animal == sheep1 ? SecondsBetweenTales : 0);
            if (!AreEggsLeft)
                return;
            animal.Answer();
            await Pause(SecondsOfCall);
            // An egg may be spoken of just now.
            await SoundLoader.Quiet(Visit);
            if (!AreEggsLeft)
                return;
            SoundLoader.PlayFromKey(line);
        }
        NoReactionGuide?.StartDelayGuide();
        // Whoever looks for a long time still hears them, one after the other.
        for (var i = 0; ; i++)
        {
            await Pause(SecondsBetweenCalls);
            if (!AreEggsLeft)
                return;
            new[] { horse, sheep1, sheep2 }[i % 3].Answer();
        }
    }
}
