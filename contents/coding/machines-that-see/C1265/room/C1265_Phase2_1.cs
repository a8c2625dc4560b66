namespace Tovana.Contents.Coding.C1265;

/// <summary>How shall a job be found? With questions, or as a surprise.</summary>
public sealed class C1265_Phase2_1 : C1265_Phase
{
    private const float LookSeconds = 1;

    public Node questions = null!, surprise = null!;

    /// <summary>Shows the family how one is seen in the mirror.</summary>
    public PlavoFaceRecognition_HelpPopup helpPopup = null!;

    private bool _isKnown;

    public C1265_Phase2_1() => (isInRoom, secondsToHelp) = (true, Hesitation.Short);

    protected override async Task Run()
    {
        Node[] buttons = [questions, surprise];
        // Nobody touches them before they answer.
        foreach (var button in buttons)
            button.IsSwitchedOn = false;
        await Pause(LookSeconds);
        foreach (var button in buttons)
        {
            button.IsSwitchedOn = true;
            button.PopUp();
        }
        Stage.room.vezez.State.Set(0, "talk", loop: true);
        if (!_isKnown)
            await Say(C1265_SoundKey.kr_c1265_na3_05);
        Stage.room.vezez.State.Set(0, "idle", loop: true);
        Stage.main.OfferEnd(() => Take(surprise));
        if (Webcam.Devices.Count > 0)
            helpPopup.Offer();
        var choice = Choose(C1265_SoundKey.QuestionsOrSurprise, buttons);
        Stage.ShowStep();
        Tell(choice).Forget();
        _isKnown = true;
        var isSurprise = await choice == surprise;
        helpPopup.End();
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        if (isSurprise)
            c1265Share.SelectedJobData.SetIndexRandomly();
        GoTo(isSurprise ? C1265_MainStage.EPhaseType.Phase2_3 : C1265_MainStage.EPhaseType.Phase2_2);
    }

    /// <summary>Meanwhile there is nothing to choose.</summary>
    protected override void OnCreate() => helpPopup.IsOpened.Skip(1).Subscribe(isOpened =>
    {
        questions.IsSwitchedOn = surprise.IsSwitchedOn = !isOpened;
        if (!isOpened && NextMoves().Any())
            Stage.OpenTurn(C1265_SoundKey.QuestionsOrSurprise);
    }).AddTo(this);

    /// <summary>Says what the buttons do. Whoever has chosen needn't hear of the other one.</summary>
    private async Task Tell(Task choice)
    {
        if (_isKnown)
        {
            await Explain(C1265_SoundKey.QuestionsOrSurprise, questions, surprise);
            return;
        }
        await Explain(C1265_SoundKey.QuestionsTask, questions);
        if (!choice.IsCompleted)
            await Explain(C1265_SoundKey.SurpriseTask, surprise);
    }
}
