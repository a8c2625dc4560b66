namespace Tovana.Contents.Coding.C1265;

/// <summary>Finds a job for the child, lets it play that job, and then the next one, for as long as it likes.</summary>
public sealed class C1265_MainStage : PlavoPhaseChanger
{
    public TickEntry main = null!;
    public JobRoom room = null!;

    /// <summary>In the order of <see cref="PlavoPhaseChanger.phases"/>.</summary>
    public enum EPhaseType
    {
        Phase2_1,
        Phase2_2,
        Phase2_3,
        Phase3_1,
        Phase3_2,
        Phase3_3,
        Phase3_4,
        Phase3_5,
        Phase3_6,
        Phase4,
    }

    public C1265_ShareData Share => (C1265_ShareData)shareData!;

    /// <summary>What one tries here isn't judged.</summary>
    protected override bool KeepsMistakes => false;

    /// <summary>Asks a child who waits for a word, while the hand touches the microphone.</summary>
    public async Task AskToSpeak(string question, Vector3 microphone, CancellationToken token)
    {
        var asked = Remind(question, token);
        if (HandGuideUtils.Click(Share.HandGuide, microphone) is { } hand)
            await hand.SequenceToUniTask(token);
        await asked;
    }

    protected override Task Run()
    {
        ChangePhase((int)EPhaseType.Phase2_1);
        return Task.CompletedTask;
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => (CurrentPhaseObject as C1265_Phase)?.Help(token) ?? base.OnNoReactionGuideStart(token);

    protected override Task RepeatTask(CancellationToken token) =>
        (CurrentPhaseObject as C1265_Phase)?.FindReminder(NoReactionGuide?.Hints ?? 0) is { } line ? Remind(line, token) : base.RepeatTask(token);
}
