namespace Tovana.Contents.Math.MS403;

/// <summary>Lines on sheets of paper: the child finds all that are straight.</summary>
public sealed class MS403_TouchStage : SequenceStage<VideoShareData>, IShowsOnCard
{
    private const float FoundSeconds = 0.8f, GoSeconds = 0.5f, Swelling = 1.1f;

    /// <summary>Holds all sheets.</summary>
    public Node sheets = null!;

    public MS403_TouchStage() => showHandGuideAtAppear = true;

    Node IShowsOnCard.OnCard => sheets;

    protected override async Task Appear()
    {
        await ShowChoices(MS403_SoundKey.C0562_pop_up_object_2);
        // Which of them are asked for, nobody knows yet.
        await Say(MS403_SoundKey.kr_ms403_na3_01);
        GiveTask(MS403_SoundKey.kr_ms403_na3_01_01);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0162_04_boing);
        choice.SayNo();
        if (NeedsHelp)
            new ScaleGuide(Missing, Swelling).Start();
        await Say(MS403_SoundKey.Curved);
    }

    protected override Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0262_07_bigdown);
        Burst(choice);
        return choice.Get<MS403_TouchObject>()!.Show(FoundSeconds, Visit);
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        foreach (var curved in choices.Except(answers))
            curved.ExFadeActive(false, GoSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.MO406_success_01);
        await Explain(MS403_SoundKey.AllStraight, answers);
        await Pause(0.5f);
    }
}
