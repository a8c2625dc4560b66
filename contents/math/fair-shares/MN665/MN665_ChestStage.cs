namespace Tovana.Contents.Math.MN665;

/// <summary>A chest that sinks a little deeper into the gurgling mud with each bag of gold.</summary>
public sealed class MN665_ChestStage : GatherStage
{
    private const float Deeper = 14, SinkSeconds = 0.4f, BetweenBubbles = 1.4f, Depth = 40;

    /// <summary>All the coins, as one sees them in the chest.</summary>
    public Node gold = null!;

    private Node? _mud;

    public override void DeactivateStage()
    {
        _mud?.Destroy();
        base.DeactivateStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        gold.IsSwitchedOn = false;
    }

    protected override Task Run()
    {
        _mud = SoundLoader.PlaySfxLoopFromKey(MN665_SoundKey.mo405_07_mudloop);
        Bubble().Forget();
        return base.Run();
    }

    private async Task Bubble()
    {
        while (true)
        {
            SoundLoader.PlaySfxFromKey(MN665_SoundKey.mo407_sinking_1);
            await Pause(BetweenBubbles);
        }
    }

    protected override async Task Answer(int count)
    {
        // With each group the gold rises.
        gold.IsSwitchedOn = true;
        gold.LocalPosition = new(0, Depth * (((float)count / Groups.Count) - 1), 0);
        goal.MoveBy(new(0, -Deeper), SinkSeconds);
        foreach (var friend in friends)
            friend.State.PlayOnce("correct");
        await Pause(SinkSeconds);
    }
}
