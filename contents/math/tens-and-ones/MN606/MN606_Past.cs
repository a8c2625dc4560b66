namespace Tovana.Contents.Math.MN606;

/// <summary>Around which houses is built in this play: two below ten and three above, none twice.</summary>
public sealed class MN606_Past : ShareData
{
    private int[] _targets = [];

    public int TargetOf(int round) => _targets[round];

    public override void Initialize()
    {
        base.Initialize();
        _targets = [.. Game.Random.Shuffle(Enumerable.Range(2, 7)).Take(2), .. Game.Random.Shuffle(Enumerable.Range(12, 7)).Take(3)];
    }
}
