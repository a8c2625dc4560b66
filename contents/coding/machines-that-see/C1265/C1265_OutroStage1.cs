namespace Tovana.Contents.Coding.C1265;

/// <summary>Goodbye to Jake and Vezez.</summary>
public sealed class C1265_OutroStage1 : StageBase
{
    public JobRoom room = null!;

    public C1265_OutroStage1() => hasStar = false;

    protected override async Task Run()
    {
        room.Node.IsSwitchedOn = true;
        room.vezez.State.Set(0, "talk", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_05);
        room.vezez.State.Set(0, "greeting", loop: true);
        room.jake.State.Set(0, "greeting", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_06);
        CompleteStage();
    }
}
