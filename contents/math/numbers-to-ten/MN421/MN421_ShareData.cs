namespace Tovana.Contents.Math.MN421;

/// <summary>The digits of this play: all different, and others at the next time.</summary>
public sealed class MN421_ShareData : ShareData
{
    public int[] stageNumber { get; private set; } = [];

    public override void Initialize()
    {
        base.Initialize();
        stageNumber = Game.Random.Shuffle(Enumerable.Range(0, 10));
    }
}
