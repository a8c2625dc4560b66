namespace Tovana.Contents.Math.MN663;

/// <summary>A ship that lies deeper with each load, and sails when all is aboard.</summary>
public sealed class MN663_ShipStage : GatherStage
{
    private const float Deeper = 9, SinkSeconds = 0.4f, SailSeconds = 2, Far = 1900;

    protected override async Task Answer(int count)
    {
        goal.MoveBy(new(0, -Deeper), SinkSeconds);
        await Pause(SinkSeconds);
    }

    protected override async Task Close()
    {
        await Explain(ending, [served.Node, left.Node]);
        SoundLoader.PlaySfxFromKey(MN663_SoundKey.c0361_02_shiphorn);
        goal.Get<SkeletonRenderer>()!.State.Set(0, "move", loop: true);
        await goal.MoveLocalXTo(Far, SailSeconds).Ease(Ease.InQuad).Finished(Visit);
    }
}
