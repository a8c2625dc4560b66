namespace Tovana.Contents.Coding.C1265;

/// <summary>Shows the job that was found. A touch begins its game.</summary>
public sealed class C1265_Phase2_3 : C1265_Phase
{
    private const float LookSeconds = 0.5f, DrumSeconds = 1;

    /// <summary>A card for each job.</summary>
    public IReadOnlyList<Node> cards = [];

    public C1265_Phase2_3() => (isInRoom, secondsToHelp) = (true, Hesitation.Short);

    protected override async Task Run()
    {
        var job = c1265Share.SelectedJobData.Index;
        foreach (var (i, one) in cards.Index())
            one.IsSwitchedOn = i == job;
        cards[job].PopUp();
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.mn401_02_stageclear);
        Stage.room.jake.State.Set(0, "clap", loop: true);
        await Pause(DrumSeconds);
        await Say(Jobs.All[job].Line);
        Stage.room.jake.State.Set(0, "idle", loop: true);
        Stage.GiveTask(C1265_SoundKey.kr_c1265_na3_17);
        Stage.main.OfferEnd(() => Take(cards[job]));
        var choice = Choose(cards[job]);
        Stage.ShowStep();
        await choice;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        GoTo(C1265_MainStage.EPhaseType.Phase3_1 + job);
    }
}
