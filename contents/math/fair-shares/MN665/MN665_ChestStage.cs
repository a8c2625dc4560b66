namespace Tovana.Contents.Math.MN665;

/// <summary>A chest that sinks a little deeper into the gurgling mud with each bag of gold.</summary>
public sealed class MN665_ChestStage : GatherStage
{
    private const float Deeper = 14, SinkSeconds = 0.4f;

    private Node? _mud;

    public override void DeactivateStage()
    {
        _mud?.Destroy();
        base.DeactivateStage();
    }

    protected override Task Run()
    {
        _mud = SoundLoader.PlaySfxLoopFromKey(MN665_SoundKey.mo405_07_mudloop);
        return base.Run();
    }

    protected override async Task Answer(int count)
    {
        SoundLoader.PlaySfxFromKey(MN665_SoundKey.mo407_sinking_1);
        goal.MoveBy(new(0, -Deeper), SinkSeconds);
        foreach (var friend in friends)
            friend.State.PlayOnce("correct");
        await Pause(SinkSeconds);
    }
}
