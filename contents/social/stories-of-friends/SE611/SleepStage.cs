namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>It is late, and the bed is waiting.</summary>
public sealed class SleepStage : SE611_Stage
{
    public Bed bed = null!;

    protected override async Task Act()
    {
        await friend.Go(friend.Node.Position with { X = bed.Node.Position.X }, Gait.Walk, Visit);
        friend.Node.IsSwitchedOn = false;
        bed.Tuck(friend.Data!);
    }
}
