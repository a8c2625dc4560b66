namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>Fish of all lengths, and two hooks: the child hangs up two, and hears which is longer; or one that is longer than the one that hangs there.</summary>
public sealed class MM501FishStage : FishingStage
{
    private const float Near = 1.5f, CarrySeconds = 0.7f, Breath = 0.5f;

    public Comparison sides = null!;

    /// <summary>The key of the task.</summary>
    public string task = "";

    /// <summary>Hangs on the second hook from the beginning, if anybody does.</summary>
    public MN407Fish? example;

    public MN407Hook First => ropeList[0];

    public MN407Hook Second => ropeList[1];

    private bool IsFull => ropeList.TrueForAll(static rope => rope.Fish is not null);

    /// <summary>Where any two can be hung up, the hand carries one.</summary>
    protected override bool IsAllRight => example is null;

    protected override float ShakeSeconds => 0;

    /// <summary>Whoever pulls the hook to a fish only looks how long it is.</summary>
    protected override bool IsAnswer(MN407Catch carried) => carried is MN407Fish;

    protected override string WhyNot(MN407Fish fish, MN407Hook hook) => example is not null && hook == First ? MM501_SoundKey.Shorter : "";

    protected override async Task Begin()
    {
        await DropRopes();
        if (example is not null)
        {
            await Show(example);
            WhenTapped(example.Node, AskAgainIfQuiet);
            await Pause(Breath);
            await Explain(MM501_SoundKey.Stage3_Narration6, Second.Node);
            GiveTask(task);
            First.Node.Pulse(length: 1).After(1.5f);
            return;
        }
        GiveTask(task);
        foreach (var (i, rope) in ropeList.Index())
            rope.Node.Pulse(length: 1).After(i * 0.7f);
        ShowStep();
    }

    /// <summary>In free water a fish stays, and swims on from there. From a hook that is taken it goes back.</summary>
    protected override void OnBeside(MN407Catch carried, bool isTaken)
    {
        if (isTaken)
        {
            base.OnBeside(carried, isTaken);
            return;
        }
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.FailBubble);
        if (carried is MN407Fish)
            carried.piece.KeepHome();
    }

    /// <summary>A hand carries a fish to the second hook, so that one sees how it is done.</summary>
    private async Task Show(MN407Fish fish)
    {
        var goal = Second.Node.Position;
        fish.IsSwimming = false;
        var carrying = shareData!.HandGuide!.ShowAt(fish.Node.Position).PressDown().AppendCallback(() => fish.Node.MoveTo(goal, CarrySeconds)).Move(goal, CarrySeconds).PressUp().Hide();
        await carrying.SequenceToUniTask(Visit);
        SoundLoader.PlaySfxFromKey(MM501_SoundKey.Catch);
        Second.Take(fish);
    }

    /// <summary>Both come so near that one sees which is longer. Where that was the task, the others swim off.</summary>
    private async Task ShowBoth()
    {
        if (example is not null)
        {
            SoundLoader.PlaySfxFromKey(MM501_SoundKey.WaterDrop);
            foreach (var fish in fishList)
                fish.SwimAway();
        }
        foreach (var rope in ropeList)
            rope.Node.ScaleTo(Near, 1);
        await Pause(1.3f);
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        if (!IsFull)
            return;
        CloseTurn();
        await Say(example is null ? MM501_SoundKey.Marimba : MM501_SoundKey.Success);
        if (example is not null)
            SoundLoader.PlayFromKey(MM501_SoundKey.Stage3_Narration5);
        await Pause(Breath);
        fishList.RemoveAll(static fish => fish.IsClear);
        await ShowBoth();
        await sides.Tell(Visit, isLast: true);
        if (example is not null || fishList.Count == 0)
        {
            await Pause(1);
            SoundLoader.PlaySfxFromKey(MM501_SoundKey.StageClear);
            await Pause(2);
            CompleteStage();
            return;
        }
        await PullRopes();
        foreach (var rope in ropeList)
            rope.Node.LocalScale = Vector3.One;
        await DropRopes();
        OpenTurn(task);
    }
}
