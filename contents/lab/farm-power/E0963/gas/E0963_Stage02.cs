namespace Tovana.Contents.Exp.E0963;

/// <summary>Gas comes out of the dung on the farm. The child blows it away with a fan, and learns that gas can burn.</summary>
public sealed class E0963_Stage02 : StageBase, IShowsOnCard
{
    private const float GoSeconds = 0.3f, FallHeight = 900, FallSeconds = 1, RestSeconds = 1.5f;

    public SkeletonRenderer dodu = null!, dozo = null!, farmer = null!;

    /// <summary>What the gas comes out of. Both stand below one node.</summary>
    public IReadOnlyList<Dung> heap = [];
    public E0963_Fan fan = null!;

    public IReadOnlyList<E0963_Gas> gases = [];

    public E0963_Stage02() => noReactionGuideInterval = Hesitation.Short;

    Node? IShowsOnCard.OnCard => heap[0].Node.Parent;

    bool IShowsOnCard.IsWorthShowing => Interact is { CanInteract: true };

    protected override void OnCreate()
    {
        fan.Node.IsSwitchedOn = false;
        foreach (var dung in heap)
            WhenTapped(dung.Node, () => dung.Cry());
        foreach (var gas in gases)
        {
            WhenTapped(gas.Node, AskForTheFan);
            StaysHere(gas.Node, AskForTheFan);
        }
        var (before, gone) = (0, 0);
        fan.OnBeginDragEvent += (_, _) => (before, gone) = (Gusts, Gone);
        fan.OnEndDragEvent += (_, _) => HelpAfterWaving(Gusts - before, Gone - gone);
    }

    protected override async Task Run()
    {
        dodu.State.PlayOnce("surprise");
        var said = Say(E0963_SoundKey.WhatASmell);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gasmove);
        foreach (var (i, gas) in gases.Index())
            gas.Appear(heap[i % heap.Count].Node.Position);
        await said;
        SoundLoader.PlayBgm(E0963_SoundKey.BGM004);
        BeginTask(E0963_SoundKey.BlowItAway);
        await DropFan();
        OpenTurn(E0963_SoundKey.BlowItAway);
        ShowHow();
        await Wait.Until(() => gases.All(static gas => gas.IsGone), Visit);
        CloseTurn();
        Hit();
        await Wonder();
        CompleteStage();
    }

    private int Gusts => gases.Sum(static gas => gas.Gusts);

    private int Gone => gases.Count(static gas => gas.IsGone);

    /// <summary>Whoever waves the fan where no cloud is, or only brings it to one, hears what is missing, and sees it. Whoever has only made one smaller, and stops, hears that it is still there.</summary>
    private void HelpAfterWaving(int gusts, int gone)
    {
        if (gone > 0 || Interact is not { CanInteract: true })
            return;
        if (gusts > 0)
        {
            ShowStep(AskToWaveOn);
            return;
        }
        SoundLoader.PlayFromKeyIfNonePlaying(E0963_SoundKey.CloserToTheClouds);
        ShowStep();
    }

    private async Task AskToWaveOn(CancellationToken token)
    {
        await Wait.Seconds(RestSeconds, token);
        SoundLoader.PlayFromKeyIfNonePlaying(E0963_SoundKey.OnlySmaller);
        await ShowNextMove(token);
    }

    /// <summary>Some want to wipe the clouds away with a finger.</summary>
    private void AskForTheFan()
    {
        SoundLoader.PlayFromKeyIfNonePlaying(E0963_SoundKey.NotWithAFinger);
        ShowStep();
    }

    private Task DropFan()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.c0162_02_maptile_02);
        var place = fan.Node.LocalPosition;
        fan.Node.LocalPosition += new Vector3(0, FallHeight, 0);
        fan.Node.IsSwitchedOn = true;
        return fan.Node.MoveLocalTo(place, FallSeconds).Ease(Ease.OutBounce).Finished(Visit);
    }

    /// <summary>The gas could have been of use.</summary>
    private async Task Wonder()
    {
        fan.Enabled = false;
        fan.Node.ExFadeActive(false, GoSeconds);
        dodu.State.PlayOnce("correct");
        await Say(E0963_SoundKey.FreshAir);
        dozo.State.PlayOnce("curious");
        await Say(E0963_SoundKey.GasCanBurn);
        farmer.State.PlayOnce("correct");
        SoundLoader.StopBGM(0.5f);
        await Say(E0963_SoundKey.TakeMyDung);
    }
}
