namespace Tovana.Contents.Coding.C0365;

/// <summary>Nothing lies at the bottom, but the sea is wide.</summary>
public sealed class C0365_LongWayStage : LongWayStage
{
    public ProgrammingGuide guide = null!;

    /// <summary>The key of what is said at the end.</summary>
    public string clear = "";

    protected override async Task Succeed()
    {
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnCorrect);
        Node.Effect(Particles.Stars).PlayOnce(way.vehicle.Node.Position);
        await ((Submarine)way.vehicle).GoOn(guide, clear, Visit);
        CompleteStage();
    }
}
