namespace Tovana.Contents.Coding.C1265;

/// <summary>Goodbye to Jake and Vezez. Nobody has to hear it to its end.</summary>
public sealed class C1265_OutroStage1 : StageBase, ISkippableStage
{
    public JobRoom room = null!;

    private CancellationTokenSource? _enough;

    public C1265_OutroStage1() => hasStar = false;

    public bool CanSkip => !IsCompleted;

    public void Skip()
    {
        if (!CanSkip)
            return;
        _enough?.Cancel();
        SoundLoader.StopNarration();
        End();
    }

    protected override async Task Run()
    {
        using var enough = _enough = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        await PlayUntil(SayGoodbye, enough.Token);
    }

    private async Task SayGoodbye()
    {
        room.Node.IsSwitchedOn = true;
        room.vezez.State.Set(0, "talk", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_05);
        room.vezez.State.Set(0, "greeting", loop: true);
        room.jake.State.Set(0, "greeting", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_06);
        End();
    }

    /// <summary>The door is heard as one leaves.</summary>
    private void End()
    {
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.lm605_07_open);
        CompleteStage();
    }
}
