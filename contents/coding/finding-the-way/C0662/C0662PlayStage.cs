namespace Tovana.Contents.Coding.C0662;

/// <summary>The child tells a tower crane what to do. What it has built stays until everything begins anew.</summary>
public sealed class C0662PlayStage : ProgrammingPlayStage, IShowsOnCard
{
    public C0662CraneController crane = null!;

    private static readonly Vector2 s_load = new(190, 180);

    private bool _isBuilt, _isWasteTold;

    Node IShowsOnCard.OnCard => crane.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        crane.Wasted += TellWhatIsLeft;
        foreach (var load in new[] { crane.cargoTruck.Node, crane.woodStack.Node })
        {
            load.Area(s_load);
            OnlyShown.Add(load, C0662_SoundKey.TooHeavy);
        }
    }

    /// <summary>When the script waits, the crane finishes what it is doing: nothing stays in the air.</summary>
    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var action = (ECodingActionType)block.Command;
        await Task.WhenAll(EnterCommandBlock(block, C0662CraneController.GetActionDuration(action), run), crane.PlayAction(action, run));
        return true;
    }

    /// <summary>Once both buildings have a roof, nobody is asked to go on building.</summary>
    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        await base.PlayScriptRoutine(run);
        if (_isBuilt || crane is not { house.CanUpgrade: false, building.CanUpgrade: false })
            return;
        _isBuilt = true;
        GiveTask(C0662_SoundKey.Photo_Short);
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _isWasteTold = false;
        await base.PlayCommandsRoutine(run);
        crane.architect.PlayIdle();
    }

    /// <summary>Some carry the bricks themselves.</summary>
    /// <summary>Once in each run.</summary>
    private void TellWhatIsLeft()
    {
        if (_isWasteTold)
            return;
        _isWasteTold = true;
        SoundLoader.PlayFromKey(crane.building.CanUpgrade ? C0662_SoundKey.HouseNeedsBricks : crane.house.CanUpgrade ? C0662_SoundKey.HutNeedsLogs : C0662_SoundKey.BothAreDone);
    }
}
