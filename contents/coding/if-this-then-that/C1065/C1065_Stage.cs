namespace Tovana.Contents.Coding.C1065;

/// <summary>Soil and rocks are in the digger's way to a treasure.</summary>
public sealed class C1065_Stage : DriveByStage
{
    private const float HitSeconds = 0.5f, AgainSeconds = 0.9f, WorkEnd = 0.6f;

    public Treasure treasure = null!;

    /// <summary>The key of what is said of the treasure.</summary>
    public string clear = "";

    protected override float Reach => C1065Scene.Reach;

    protected override float Bump => 45;

    protected override bool GoesOnAfter(Enum tool) => tool is C1065CommandType.Hammer;

    protected override async Task Work(Enum tool, WayThing thing, bool isRight, CancellationToken run)
    {
        ((Digger)way.vehicle).Work((C1065CommandType)tool);
        if (isRight)
        {
            await thing.Yield(run);
            return;
        }
        await Wait.Seconds(HitSeconds, run);
        thing.Refuse();
        await Wait.Seconds(AgainSeconds, run);
        thing.Refuse();
        await Wait.Seconds(WorkEnd, run);
    }

    protected override string WhyNot(WayThing thing, Enum? tool) => (((C1065_Object)thing).Type, tool) switch
    {
        (C1065ObjectType.Soil, null) => C1065_SoundKey.kr_c1065_mch_19,
        (C1065ObjectType.Rock, null) => C1065_SoundKey.NoFrameForRocks,
        (C1065ObjectType.Soil, _) => C1065_SoundKey.kr_c1065_mch_20,
        _ => C1065_SoundKey.kr_c1065_mch_21,
    };

    protected override Task Praise() => treasure.Show(clear, Visit);
}
