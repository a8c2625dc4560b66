namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>The child fills eight slots with light, and a friend dances in it.</summary>
public sealed class E0863_CodingStage : PlavoCodingStage, IShowsOnCard
{
    private const float BeatSeconds = 4, IntroSeconds = 2.666f, WalkSpeed = 250, RestSeconds = 1, EndSeconds = 2, HushSeconds = 0.5f, DanceSeconds = 2.166f;

    /// <summary>What the dancer does, and how often. All of it takes as long as the song with eight blocks.</summary>
    private static readonly (string Act, int Times)[] s_dance = [("dance", 2), ("jump", 2), ("clap", 2), ("arms_up", 1), ("dance", 2), ("jump", 2), ("clap", 2), ("turn", 2), ("jump", 1)];

    public SkeletonRenderer CharacterAni = null!;
    public LightShow show = null!;

    /// <summary>Where the dancer waits, and where it dances.</summary>
    public Vector3 CharacterStartPos, middle;

    /// <summary>Whether the child has made a show already, and knows how.</summary>
    public bool isEncore;

    private int _step;

    public E0863_CodingStage() => (showsHand, whenReady, isReadyOnce, noReactionGuideInterval) = (true, E0863_SoundKey.kr_E0863_ppi_03, true, Hesitation.Short);

    Node? IShowsOnCard.OnCard => CharacterAni.Node;

    bool IShowsOnCard.IsWorthShowing => _step > 1;

    /// <summary>Whatever lies there is right. Only empty slots are still to be filled.</summary>
    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts =>
        [[.. ((PlavoCodingSlotContainer)codingController.RootBlock).slots.Zip(answer, static (slot, step) => slot.Block is { } block ? ScriptStep.Of(block) : step)]];

    protected override void OnCreate()
    {
        base.OnCreate();
        CharacterAni.Node.Position = CharacterStartPos;
        wasReady = isEncore;
    }

    protected override void OnBlockCreate(PlavoCommandBlock block)
    {
        base.OnBlockCreate(block);
        block.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E0863_SoundKey.c0262_01_waterpop);
    }

    protected override async Task Run()
    {
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(Visit);
        // Whoever makes another show knows how.
        if (isEncore)
        {
            OpenTurn(E0863_SoundKey.kr_E0863_ppi_01);
            return;
        }
        GiveTask(E0863_SoundKey.kr_E0863_ppi_01);
        ShowHow();
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        CloseTurn();
        playButton.Interactable = false;
        SoundLoader.StopBGM(0);
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.ShowOnlyScriptArea, PanelSeconds).Finished(run);
        await PlayCommandsRoutine(run);
        Hit();
        CompleteStage();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await Wait.Seconds(HushSeconds, run);
        await Task.WhenAll(Say(E0863_SoundKey.kr_E0863_ppi_02), CharacterAni.Go(middle, Gait.Walk, run, (middle - CharacterAni.Node.Position).Length() / WalkSpeed));
        await Wait.Seconds(RestSeconds, run);
        SoundLoader.PlayBgm(E0863_SoundKey.kr_E0863_codingsong);
        show.Begin();
        Dance(run).Forget();
        // The bar waits where the first light comes.
        scriptBar.SetPositionX(Commands.First().Rect.Left);
        scriptBar.SetActiveBarObjects(true);
        await Wait.Seconds(IntroSeconds, run);
        _step = 0;
        await base.PlayCommandsRoutine(run);
        show.End();
        CharacterAni.State.Set(0, "clear", loop: true);
        await Wait.Seconds(EndSeconds, run);
        SoundLoader.PlayBgm(E0863_SoundKey.BGM009);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        _step++;
        show.Play((eBlockType)block.Command, run);
        await EnterCommandBlock(block, BeatSeconds, run);
        return true;
    }

    private async Task Dance(CancellationToken run)
    {
        foreach (var (act, times) in s_dance)
        {
            CharacterAni.State.Set(0, act, loop: true);
            await Wait.Seconds(times * DanceSeconds, run);
        }
    }
}
