namespace Tovana.Contents.Coding.C0761;

/// <summary>The child draws, and then tells with blocks what the model wears. Whatever it is, the model likes it.</summary>
public sealed class C0761PlayStage : PlavoCodingPaint_CodingStage
{
    private const float CommandSeconds = 2;

    /// <summary>What the model does when something about its clothes changes, and what is heard then.</summary>
    private static readonly Dictionary<ECodingActionType, (string Animation, string[] Sounds)> s_reactions = new()
    {
        [ECodingActionType.Clothes] = ("dance", [C0761_SoundKey.C0761ModelAnim2Nd, C0761_SoundKey.C0761ModelAnim3Rd]),
        [ECodingActionType.Color] = ("smile", [C0761_SoundKey.C0761ModelAnim4Th, C0761_SoundKey.C0761ModelAnim6Th]),
        [ECodingActionType.Pattern] = ("correct", [C0761_SoundKey.C0761ModelAnim5Th, C0761_SoundKey.C0761ModelAnim7Th]),
    };

    public PlavoCodingPaint_ModelCustomizeController modelCustomize = null!;

    /// <summary>Who has the studio, beside the model.</summary>
    public SkeletonRenderer designer = null!;

    public ParticleSystem sparks = null!;

    /// <summary>What this run has printed last.</summary>
    private EPatternType _printed;

    private SkeletonRenderer Model => modelCustomize.Node.Get<SkeletonRenderer>()!;

    protected override void AskForPainting() => BeginTask(C0761_SoundKey.C0761IntroPaintingStart);

    protected override Task AskForScript()
    {
        Model.State.PlayOnce("greeting");
        ShowBlocks();
        TellAndAsk(C0761_SoundKey.NarLeoComes, C0761_SoundKey.NarLectureIntroduce);
        return Task.CompletedTask;
    }

    protected override async Task Praise()
    {
        designer.State.PlayOnce("clap");
        await Say(C0761_SoundKey.NarFirstClothes);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (clothes, color, pattern) = (modelCustomize.CurrentClothesType, modelCustomize.CurrentColorType, _printed);
        switch (block.Chosen)
        {
            case EClothesType chosen:
                modelCustomize.SetClothesType($"{chosen}");
                break;
            case EColorType chosen:
                modelCustomize.SetColorType(chosen);
                break;
            case EPatternType chosen:
                modelCustomize.SetPatternType(_printed = chosen);
                break;
        }
        if (clothes != modelCustomize.CurrentClothesType)
            SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761ClothesChanged);
        if (color != modelCustomize.CurrentColorType)
            SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761ColorChanged);
        if (pattern != _printed)
            SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761PatternChanged);
        React((ECodingActionType)block.Command);
        await EnterCommandBlock(block, CommandSeconds, run);
        return true;
    }

    /// <summary>The model also comes to rest when the child begins anew or draws again in the middle of a run.</summary>
    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _printed = EPatternType.None;
        try
        {
            await base.PlayCommandsRoutine(run);
        }
        finally
        {
            Model.State.Set(0, "idle", loop: true);
        }
    }

    protected override void OnPause() => Model.TimeScale = IsPause ? 0 : 1;

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        modelCustomize.ResetModel();
    }

    /// <summary>It goes on until the next change.</summary>
    private void React(ECodingActionType change)
    {
        var (animation, sounds) = s_reactions[change];
        Model.State.Set(0, animation, loop: true);
        SoundLoader.PlaySfxFromKey(Game.Random.Pick(sounds));
        sparks.PlayOnce(modelCustomize.Node.Position + new Vector3(0, 210, 0));
        designer.State.PlayOnce("surprise");
    }
}
