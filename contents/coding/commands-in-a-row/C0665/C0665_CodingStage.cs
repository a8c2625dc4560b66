namespace Tovana.Contents.Coding.C0665;

/// <summary>The child paints, and then writes how its painting moves on a building. While that runs, it plays with the other lights of the city.</summary>
public sealed class C0665_CodingStage : PlavoCodingPaint_CodingStage, IShowsOnCard
{
    private const float LongStep = 2, ShortStep = 1, SizeStep = 0.15f, BeforeDusk = 0.5f, DuskSeconds = 4, LookSeconds = 2, GatherSeconds = 1.2f, FromAside = 700, Below = 360;

    /// <summary>What each button switches on and off.</summary>
    public IReadOnlyDictionary<CodingButton, C1163_StageEffect> stageEffectDict = new Dictionary<CodingButton, C1163_StageEffect>();

    /// <summary>It gets dark when the show begins.</summary>
    public Panorama sky = null!;

    /// <summary>Who leads through the evening, and who looks on, seen from behind.</summary>
    public SkeletonRenderer vezez = null!;
    public IReadOnlyList<SkeletonRenderer> crowd = [];

    /// <summary>Who stands at both sides of the building, and likes whatever happens there.</summary>
    public IReadOnlyList<SkeletonRenderer> fans = [];

    private C0665_CodingPhase _codingPhase = null!;
    private ShowButtons _show = null!;

    public enum C0665_CommandType
    {
        Pattern,
        Clockwise,
        Counterclockwise,
        ScaleDown,
        ScaleUp,
        Flow,
        Shine,
    }

    Node IShowsOnCard.OnCard => Phase.CurrentValue == EPhase.Coding ? _codingPhase.Buildings[0].Node : phaseObjectDict[EPhase.Paint].Node;

    protected override void OnCreate()
    {
        _codingPhase = (C0665_CodingPhase)phaseObjectDict[EPhase.Coding];
        _show = new(stageEffectDict);
        base.OnCreate();
        Phase.Where(static phase => phase == EPhase.Paint).Subscribe(_ => ResetObjects()).AddTo(this);
        foreach (var friend in crowd)
            friend.Node.LocalPosition -= new Vector3(0, Below, 0);
        foreach (var friend in fans.Append(vezez))
            friend.Node.LocalPosition += Aside(friend);
    }

    protected override void AskForPainting() => BeginTask(C0665_SoundKey.kr_c0665_po_02);

    protected override async Task AskForScript()
    {
        await Pause(BeforeDusk);
        var line = Say(C0665_SoundKey.kr_c0665_po_04);
        vezez.Go(vezez.Node.Position - Aside(vezez), Gait.Walk, Visit, DuskSeconds / 2).Forget();
        foreach (var building in _codingPhase.Buildings)
            building.Darken(DuskSeconds);
        await Tween.Between(0, 1, DuskSeconds, dusk => sky.Dusk = dusk).On(Node).Finished(Visit);
        await line;
        SoundLoader.PlaySfxFromKey(C0665_SoundKey.c0761_cloth5_5);
        _codingPhase.ChangePattern(EPatternType.Center);
        Gather();
        vezez.State.PlayOnce("clap");
        await Pause(LookSeconds);
        ShowBlocks();
        BeginTask(C0665_SoundKey.NarBlocks);
    }

    /// <summary>Whoever sees the light comes running.</summary>
    private void Gather()
    {
        foreach (var fan in fans)
            fan.Go(fan.Node.Position - Aside(fan), Gait.Run, Visit, GatherSeconds, isHeard: false).Forget();
        foreach (var friend in crowd)
        {
            friend.State.Set(0, "walk_back", loop: true);
            friend.Node.MoveBy(new(0, Below), GatherSeconds).OnComplete(() => friend.State.Set(0, "back", loop: true));
        }
    }

    /// <summary>How far out of sight somebody waits, at the side where it stands later.</summary>
    private static Vector3 Aside(SkeletonRenderer friend) => new(MathF.CopySign(FromAside, friend.Node.Position.X), 0, 0);

    protected override Task Praise() => Say(C0665_SoundKey.kr_c0665_po_03);

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _show.Allow(true);
        await base.PlayCommandsRoutine(run);
        _show.Allow(false);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (sound, seconds) = Perform(block);
        SoundLoader.PlaySfxFromKey(sound);
        Game.Random.Pick(fans).State.PlayOnce(isLast ? "cheer" : "clap");
        await EnterCommandBlock(block, seconds, run);
        // It flows back to where it was.
        if (block.Command is C0665_CommandType.Flow)
            SoundLoader.PlaySfxFromKey(sound);
        return true;
    }

    protected override void StopCommandRoutine()
    {
        base.StopCommandRoutine();
        _show.Allow(false);
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        ResetObjects();
    }

    /// <summary>All are delighted, and that is in the photo, too.</summary>
    protected override Task BeforePhoto()
    {
        foreach (var friend in crowd)
            friend.State.Set(0, "jump_back", loop: true);
        return Task.CompletedTask;
    }

    /// <summary>Does what a block says. What it begins may last longer than the block is at work.</summary>
    private (string Sound, float Seconds) Perform(PlavoCommandBlock block)
    {
        switch (block.Command)
        {
            case C0665_CommandType.Pattern:
                if (((PlavoCodingPaint_PatternCommandBlock)block).PatternType is var pattern && pattern != _codingPhase.CurrentPatternType)
                    _codingPhase.ChangePattern(pattern);
                return (C0665_SoundKey.c0761_cloth5_3, LongStep);
            case C0665_CommandType.Clockwise or C0665_CommandType.Counterclockwise:
                _codingPhase.RotateBuildingPattern(block.Command is C0665_CommandType.Clockwise);
                return (C0665_SoundKey.lc401_01_silde_02, LongStep);
            case C0665_CommandType.ScaleDown:
                _codingPhase.ChangeSizeBuilding(-SizeStep);
                return (C0665_SoundKey.elevator02, ShortStep);
            case C0665_CommandType.ScaleUp:
                _codingPhase.ChangeSizeBuilding(SizeStep);
                return (C0665_SoundKey.elevator01, ShortStep);
            case C0665_CommandType.Flow:
                _codingPhase.FlowBuildingPatternUV();
                return (C0665_SoundKey.mn401_11_whalehi, LongStep);
            default:
                _codingPhase.ShinePattern();
                return (C0665_SoundKey.c0761_cloth4_3, LongStep);
        }
    }

    /// <summary>A new script, and also a new painting, begin with nothing but the painting on the wall.</summary>
    private void ResetObjects()
    {
        _show.SwitchOff();
        _codingPhase.OnReset();
    }
}
