/*
 * Runs the opening in a fixed order: a film, the call that the child takes, a film of the call,
 * then a button to press before the last film ends the stage.
 */
namespace Tovana.Contents.Exp.E0161;

/// <summary>Tobi calls, and Bimo flies to him in a bubble.</summary>
public sealed class E0161_0_Manager : FennikExpStage
{
    public IncomingCall callRoot = null!;
    public FilmButton gunButton = null!;

    protected override Func<Storyboard> FirstFilm => SleepyPapa.FallsAsleep;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await callRoot.Take(E0161_SoundKey.bi_11, Visit);
        await PlayCall(SleepyPapa.Calls);
        // This film repeats behind the button until the press lets the next film start.
        await PlayVideo_1(SleepyPapa.WaitsForTheButton, isLoop: true);
        gunButton.Rise();
        SoundLoader.PlayFromKey(E0161_SoundKey.bi_1);
        await gunButton.Press(Visit, E0161_SoundKey.bi_1);
        await PlayVideo_1(SleepyPapa.FliesInABubble);
        CompleteStage();
    }
}
