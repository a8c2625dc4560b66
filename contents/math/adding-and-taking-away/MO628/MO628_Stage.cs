using Tovana.Contents.Math.MO618;

namespace Tovana.Contents.Math.MO628;

/// <summary>The wagons of a train wait for paint; when all have their colour, it leaves.</summary>
public sealed class MO628_Stage : MO618_Stage
{
    private const float Away = 2600, Seconds = 3;

    /// <summary>Draws the wagons.</summary>
    public SkeletonRenderer engine = null!;

    protected override async Task Tell()
    {
        // First one sees the train.
        await Pause(0.5f);
        await base.Tell();
    }

    protected override Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MO628_SoundKey.mn404_07_trainstart);
        engine.State.Set(0, "move", loop: true);
        engine.Node.MoveBy(new(Away, 0), Seconds).Ease(Ease.InQuad);
        foreach (var wagon in Things)
            wagon.MoveBy(new(Away, 0), Seconds).Ease(Ease.InQuad);
        return Pause(Seconds);
    }
}
