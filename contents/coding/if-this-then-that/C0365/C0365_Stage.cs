namespace Tovana.Contents.Coding.C0365;

/// <summary>The submarine dives past anemones and rubbish.</summary>
public sealed class C0365_Stage : DriveByStage
{
    public ProgrammingGuide guide = null!;

    /// <summary>The key of what is said at the end.</summary>
    public string clear = "";

    protected override float Reach => 0;

    protected override bool GoesOnAfter(Enum tool) => tool is C0365CommandType.Grab;

    /// <summary>It goes by.</summary>
    protected override float Bump => 110;

    protected override async Task Work(Enum tool, WayThing thing, bool isRight, CancellationToken run)
    {
        await Task.WhenAll(((Submarine)way.vehicle).Work((C0365CommandType)tool, run), isRight ? thing.Yield(run) : Task.CompletedTask);
        if (isRight)
            return;
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.Clank);
        thing.Refuse();
    }

    protected override string WhyNot(WayThing thing, Enum? tool) => (thing, tool) switch
    {
        (Anemone, null) => C0365_SoundKey.kr_c0365_po_16,
        (_, null) => C0365_SoundKey.kr_c0365_po_17,
        (Anemone, _) => C0365_SoundKey.NoClaw,
        _ => C0365_SoundKey.NoLight,
    };

    protected override Task Praise() => ((Submarine)way.vehicle).GoOn(guide, clear, Visit);
}
