namespace Tovana.Contents.Exp.E1263;

/// <summary>The child makes power for the party, one push after the other.</summary>
public sealed class E1263Stage2 : FennikExpStage
{
    private const float SecondsToSee = 0.8f;

    public E1263Game1 game1 = null!;

    protected override Func<Storyboard> FirstFilm => PartyPower.IsMissing;

    protected override bool IsBegun => game1.HasBegun;

    protected override bool TellsRest => IsBegun;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1263_SoundKey.BGM011);
        expShare.SetNextStageProgress();
        await PlayVideo_1(PartyPower.ComesFromRunning, isPlayBgm: true);
        await Charge(PartyLights.Count / 2, E1263_SoundKey.Bimo3);
        await PlayVideo_1(PartyPower.IsHalfThere, isPlayBgm: true);
        await Charge(PartyLights.Count, E1263_SoundKey.PushOn);
        await PlayVideo_1(PartyPower.IsThere, isPlayBgm: true);
        expShare.SetNextStageProgress();
        await PlayVideo_1(PartyPower.WantsASong);
        CompleteStage();
    }

    private async Task Charge(int steps, string task)
    {
        game1.Node.IsSwitchedOn = true;
        await PlayVideo_1(PartyPower.IsAwaited, isLoop: true, isPlayBgm: true);
        await game1.Charge(steps, task, Visit);
        await Pause(SecondsToSee);
        game1.Node.IsSwitchedOn = false;
    }
}
