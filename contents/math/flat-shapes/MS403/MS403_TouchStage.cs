namespace Tovana.Contents.Math.MS403;

/// <summary>Lines on sheets of paper: the child finds all that are straight.</summary>
public sealed class MS403_TouchStage : SequenceStage<VideoShareData>, IShowsOnCard
{
    private const float FoundSeconds = 0.8f, GoSeconds = 0.3f, Swelling = 1.1f;

    /// <summary>Holds all sheets.</summary>
    public Node sheets = null!;

    public MS403_TouchStage() => showHandGuideAtAppear = true;

    protected override float SecondsAfterRight => FoundSeconds;

    Node IShowsOnCard.OnCard => sheets;

    protected override void OnCreate()
    {
        base.OnCreate();
        // They lie there from the beginning.
        choices.ChangePlaces();
        choices.ForEach(static choice => choice.IsSwitchedOn = true);
    }

    protected override Task Appear()
    {
        GiveTask(MS403_SoundKey.kr_ms403_na3_01_01);
        return Task.CompletedTask;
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
        var told = Correct(choice);
        await Pause(FoundSeconds);
        foreach (var curved in choices.Except(answers))
            curved.ExFadeActive(false, GoSeconds);
        await Task.WhenAll(told, Pause(SoundLoader.PlaySfxFromKey(MS403_SoundKey.MO406_success_01)));
    }
}
