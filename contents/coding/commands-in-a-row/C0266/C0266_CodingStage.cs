using static Tovana.Contents.Coding.C0266.C0266_FishShapedBunMold;

namespace Tovana.Contents.Coding.C0266;

/// <summary>The child tells two machines what to do, so that they bake as many buns as somebody has ordered.</summary>
public sealed class C0266_CodingStage : CodingTaskStage
{
    private const float DoughCommandDuration = 1.867f, RedbeanCommandDuration = 1.033f, ServeSeconds = 0.7f, HushSeconds = 0.5f, SecondsToSeeOrder = 0.5f, SecondsToSeeBun = 0.5f, SizeInHand = 0.5f, BunHeight = 100;

    /// <summary>After so many buns one knows that the machines won't stop any more.</summary>
    private const int BunsOfEndlessScript = 2;

    private const int IngredientsOfBun = 3;

    /// <summary>The key of the thanks.</summary>
    public string thanks = "";
    public int fishShapedBunOrderCount = 1;

    /// <summary>Whether the machines go on for ever.</summary>
    public bool isInfinityRepeatStage;

    /// <summary>The baker.</summary>
    public SkeletonRenderer mini = null!;
    public IReadOnlyList<SkeletonRenderer> customers = [];

    /// <summary>What they want.</summary>
    public Node speechBubble = null!;
    public BunMachines machines = null!;
    public ParticleSystem madeBunParticle = null!;

    private int _fishShapedBunMakeCount;
    private C0266_WrongType _wrongTrigger;

    public C0266_CodingStage() => help = C0266_SoundKey.Answer;

    protected override bool IsSolved => _wrongTrigger == C0266_WrongType.None;

    /// <summary>Whether beans came into an empty mould only because the frame ends with them: its dough has gone onto the bun before.</summary>
    private bool IsTopMissing => _wrongTrigger == C0266_WrongType.OnlyAddedRedbean
        && codingController.RootBlock.Blocks is [PlavoCommandBlockContainer { Blocks: [{ Command: EIngredient.Dough }, { Command: EIngredient.Redbean }] }];

    /// <summary>Whether a frame begins a bun that the blocks beside it were to finish: they do come in the right order, but only once.</summary>
    private bool IsBunSplit => _wrongTrigger is not (C0266_WrongType.NeedMoreBun or C0266_WrongType.ExcessiveBun)
        && codingController.RootBlock.Blocks is { Count: > 1 } blocks
        && blocks.Any(static block => block is PlavoCommandBlockContainer { Blocks.Count: < IngredientsOfBun });

    private int BunsToMake => isInfinityRepeatStage ? BunsOfEndlessScript : fishShapedBunOrderCount;

    protected override void OnCreate()
    {
        base.OnCreate();
        speechBubble.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(1);
        BeginTask(task);
        await Pause(SecondsToSeeOrder);
        speechBubble.IsSwitchedOn = true;
        speechBubble.PopUp();
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0262_01_waterpop);
        customers[0].State.PlayOnce("talk");
        await Pause(SecondsToSeeOrder);
        await ShowPanel();
        BeginBuilding();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        (_fishShapedBunMakeCount, _wrongTrigger) = (0, C0266_WrongType.None);
        await base.PlayCommandsRoutine(run);
        if (_wrongTrigger == C0266_WrongType.None)
            _wrongTrigger = machines.Conveyor.GetCurrentMold()?.CurrentState switch
            {
                EState.Step1 => C0266_WrongType.OnlyAddedDough,
                EState.Step2 => C0266_WrongType.UnfinishedBun,
                _ => _fishShapedBunMakeCount < BunsToMake ? C0266_WrongType.NeedMoreBun : C0266_WrongType.None,
            };
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        _wrongTrigger = await Fill(block, run) switch
        {
            null => C0266_WrongType.ExcessiveBun,
            EState.Wrong2 => C0266_WrongType.OnlyAddedRedbean,
            EState.Wrong3 => C0266_WrongType.AddDoughSuccession,
            EState.Wrong4 => C0266_WrongType.AddRedbeanSuccession,
            _ => C0266_WrongType.None,
        };
        if (_wrongTrigger != C0266_WrongType.None)
            return false;
        if (machines.Conveyor.GetCurrentMold()!.CurrentState != EState.Correct)
            return true;
        _fishShapedBunMakeCount++;
        Cheer();
        await Wait.Seconds(SecondsToSeeBun, run);
        if (isInfinityRepeatStage && _fishShapedBunMakeCount == BunsOfEndlessScript)
            return false;
        // After the last one that is ordered the belt only moves when the machines haven't had enough.
        if (_fishShapedBunMakeCount < fishShapedBunOrderCount || !isLast)
            await machines.Conveyor.MoveOneStep();
        return true;
    }

    protected override async Task Fail()
    {
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0362_11_fail_02);
        mini.State.PlayOnce("wrong");
        var reason = IsBunSplit ? C0266_SoundKey.FrameHoldsPart : _wrongTrigger.Reason();
        // Where a frame holds only a part of a bun, that is true of the mould in which it went wrong, and doesn't tell what the frame needs.
        if (!IsBunSplit && codingController.RootBlock.AllBlocks.OfType<PlavoCommandBlockContainer>().Any(static frame => frame.Blocks.Count % IngredientsOfBun != 0))
        {
            await Say(IsTopMissing ? C0266_SoundKey.kr_c0266_mn_18 : reason);
            reason = C0266_SoundKey.kr_c0266_mn_05;
        }
        await Explain(reason);
    }

    protected override async Task StartOver()
    {
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.c0362_07_paper);
        foreach (var mold in machines.Conveyor.molds)
            blockDestroyParticlePool!.PlayParticle(mold.bun.Position);
        machines.Dough.HideWrongIngredientMotion();
        machines.Redbean.HideWrongIngredientMotion();
        await machines.Conveyor.Come();
    }

    protected override async Task Succeed()
    {
        if (isInfinityRepeatStage)
            GoOnBaking().Quietly().Forget();
        mini.State.Set(0, "clap", loop: true);
        foreach (var customer in customers)
            customer.State.Set(0, "cheer", loop: true);
        await Task.WhenAll(customers.Zip(machines.Conveyor.molds.Where(static mold => mold.CurrentState == EState.Correct), Serve));
        // The machines go on until they are out of sight, but nobody has to shout.
        if (isInfinityRepeatStage)
            SoundManager.Instance.SetLocalVolumeSfx(0, HushSeconds);
        await Praise(thanks);
        EndHush();
        CompleteStage();
    }

    /// <summary>Where the machines never stop, one sees to the end which block is at work.</summary>
    protected override void HidePanel()
    {
        if (isInfinityRepeatStage)
        {
            HideHint();
            return;
        }
        SoundLoader.PlayFromKey(Coding_SoundKey.c0262_03_whoosh01);
        base.HidePanel();
    }

    protected override void OnDestroy()
    {
        EndHush();
        base.OnDestroy();
    }

    /// <summary>All effects are as loud as before: the next stage has some, too.</summary>
    private void EndHush()
    {
        if (isInfinityRepeatStage)
            SoundManager.Instance.SetLocalVolumeSfx(SoundManager.DefaultLocalVolumeSfx);
    }

    /// <summary>Does what a block says to the mould below the machines. Null when there is none.</summary>
    private async Task<EState?> Fill(PlavoCommandBlock block, CancellationToken token)
    {
        var ingredient = (EIngredient)block.Command;
        var filling = machines.AddIngredient(ingredient, token);
        await Task.WhenAll(filling, EnterCommandBlock(block, ingredient == EIngredient.Dough ? DoughCommandDuration : RedbeanCommandDuration, token));
        return await filling;
    }

    /// <summary>A bun flies out of its mould into somebody's hands.</summary>
    private async Task Serve(SkeletonRenderer customer, C0266_FishShapedBunMold mold)
    {
        mold.bun.ScaleTo(SizeInHand, ServeSeconds);
        await mold.bun.JumpTo(customer.Bone("hand").Position, 120, ServeSeconds).Finished(Visit);
        mold.bun.IsSwitchedOn = false;
        customer.Hold(FishBun.Bun, BunHeight);
        customer.State.Set(0, "eat", loop: true);
    }

    private void Cheer()
    {
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.Success);
        madeBunParticle.PlayOnce(machines.Conveyor.GetCurrentMold()!.bun.Position);
        customers[_fishShapedBunMakeCount % customers.Count].State.PlayOnce("cheer");
    }

    /// <summary>Bun after bun, as long as there are moulds, with the blocks of the first one: whatever follows them may be wrong.</summary>
    private async Task GoOnBaking()
    {
        PlavoCommandBlock[] recipe = [.. Commands.Take(IngredientsOfBun)];
        scriptBar.SetActiveBarObjects(true);
        while (true)
        {
            await machines.Conveyor.MoveOneStep();
            if (machines.Conveyor.GetCurrentMold() is null)
                return;
            foreach (var block in recipe)
            {
                await Fill(block, Visit);
                ExitCommandBlock(block);
            }
        }
    }
}
