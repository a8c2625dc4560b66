namespace Tovana.Contents.Math.Groups;

/// <summary>What the child taps, or what is filled then, rolls in on a belt. Whoever looks on claps.</summary>
public sealed class BeltStage : TapGroupsStage
{
    private const float BeltWay = 2000, RollSeconds = 2;

    public Belt belt = null!;

    /// <summary>What rolls in. It stands where it will stop.</summary>
    public Node[] load = [];

    public SkeletonRenderer? salesman;

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.mn416_ferris_2);
        await belt.Run(BeltWay, RollSeconds);
    }

    protected override void OnCreate()
    {
        foreach (var thing in load)
        {
            thing.LocalPosition -= new Vector3(BeltWay, 0, 0);
            belt.Carry(thing);
        }
    }

    protected override void Praise()
    {
        if (salesman is null)
            return;
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.mo402_07_clap_02);
        salesman.State.PlayOnce("clap");
    }
}
