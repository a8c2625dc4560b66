namespace Tovana.Contents.Exp.E2061;

/// <summary>The telephone rings while Vezez serves his guests. Neither to let it ring nor to run helps; to bring it to him does.</summary>
public sealed class E2061_Stage3 : FennikExpStage
{
    private const float ShakesEvery = 1.6f, ToHimSeconds = 1, FadeSeconds = 8;

    public FilmChoice clickButtons = null!;

    /// <summary>Leads on after the first idea hasn't helped.</summary>
    public FilmButton selectButton = null!;

    /// <summary>The café after the films, where the telephone rings again.</summary>
    public LoosePiece callDrag = null!;
    public DropPlace colTrigger = null!;
    public SkeletonRenderer vezez = null!;

    /// <summary>Gets the cake, so that Vezez has a hand free.</summary>
    public SkeletonRenderer guest = null!;

    protected override void OnCreate()
    {
        callDrag.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E2061_SoundKey.c0262_01_waterpop);
        callDrag.Sounds("", E2061_SoundKey.c0162_07_down_02);
        // Whoever gives it to a guest hears again who needs it.
        callDrag.Slipped += static _ => SoundLoader.PlayFromKeyIfNonePlaying(E2061_SoundKey.BringIt);
    }

    protected override Func<Storyboard> FirstFilm => CafeStory.VezezCalls;

    protected override async Task Run()
    {
        await PlayCall(FirstFilm);
        SoundLoader.PlayBgm(E2061_SoundKey.BGM001);
        var idea = await Choose(CafeStory.Wonders, clickButtons, E2061_SoundKey.WhatToDo, isPlayBgm: true);
        await PlayVideo_1(idea == 0 ? CafeStory.LetsItRing : CafeStory.Runs);
        SoundLoader.PlayBgm(E2061_SoundKey.BGM001);
        await PlayVideo_1(idea == 0 ? CafeStory.IsSad : CafeStory.SitsBesideTheCake, isLoop: true, isPlayBgm: true);
        await selectButton.Press(E2061_SoundKey.ThinkAgain, Visit);
        expShare.SetNextStageProgress();
        await PlayVideo_1(CafeStory.RingsAgain);
        await ChangeScene(() => expShare.EndVideo(0));
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E2061_SoundKey.BGM001);
        await BringTelephone();
        SoundLoader.StopBGM(FadeSeconds);
        await PlayVideo_1(CafeStory.Answers, isPlayBgm: true);
        CompleteStage();
    }

    private async Task BringTelephone()
    {
        var ring = SoundLoader.PlaySfxLoopFromKey(E2061_SoundKey.t0002_01_phonebellloop);
        try
        {
            Shake().Forget();
            vezez.State.PlayOnce("talk");
            GiveTask(E2061_SoundKey.BringIt);
            ShowHow();
            await Wait.Until(() => callDrag.Place is not null, Visit);
        }
        finally
        {
            if (ring.Alive())
                ring.Destroy();
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E2061_SoundKey.d0262_04_smalldown);
        guest.Hold(CafeCakes.Chocolate);
        guest.State.PlayOnce("clear");
        vezez.Hold(Pictures.Get("telephone"), 110);
        callDrag.Node.IsSwitchedOn = false;
        await Pause(ToHimSeconds);
    }

    /// <summary>It shakes as long as it rings.</summary>
    private async Task Shake()
    {
        while (callDrag.Place is null)
        {
            callDrag.Node.PunchTurn(12, 0.8f, 8);
            await Pause(ShakesEvery);
        }
    }
}
