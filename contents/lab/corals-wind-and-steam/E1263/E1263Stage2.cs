namespace Tovana.Contents.Exp.E1263;

/// <summary>The child makes power for the party, one push after the other.</summary>
public sealed class E1263Stage2 : FennikExpStage
{
    private const float SecondsToSee = 0.8f, SecondsToUnderstand = 3;

    public E1263Game1 game1 = null!;

    protected override Func<Storyboard> FirstFilm => PartyPower.IsMissing;

    protected override bool IsBegun => game1.HasBegun;

    protected override bool TellsRest => IsBegun;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1263_SoundKey.BGM011);
        expShare.SetNextStageProgress();
        await Charge(PartyPower.ComesFromRunning, SecondsToUnderstand, PartyLights.Count / 2, E1263_SoundKey.Bimo3);
        await Charge(PartyPower.IsHalfThere, 0, PartyLights.Count, E1263_SoundKey.PushOn);
        await PlayVideo_1(PartyPower.IsThere, isPlayBgm: true);
        expShare.SetNextStageProgress();
        await PlayVideo_1(PartyPower.WantsASong);
        CompleteStage();
    }

    /// <summary>The child may push while the band still talks, and ends that with enough pushes. If it hasn't begun by then it is asked to.</summary>
    private async Task Charge(Func<Storyboard> film, float after, int steps, string task)
    {
        game1.Node.IsSwitchedOn = true;
        var charged = Charge();
        await PlayVideo_1(film, isPlayBgm: true);
        if (!charged.IsCompleted)
        {
            await PlayVideo_1(PartyPower.IsAwaited, isLoop: true, isPlayBgm: true);
            if (!game1.HasBegun)
                GiveTask(task);
        }
        await charged;
        await Pause(SecondsToSee);
        game1.Node.IsSwitchedOn = false;

        async Task Charge()
        {
            await Pause(after);
            await game1.Charge(steps, task, Visit);
            expShare.videoPlayer[0].VideoFinishEvent();
        }
    }
}
