/*
 * Stages the end of a race. Both figures wait far to the left, run in at the same time and reach
 * their places 0.6 seconds apart; in the later talk they run off to the right together.
 */
namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>A race is over: he has won, and she hasn't.</summary>
public sealed class RaceStage : SE406_Stage
{
    private const float Start = -1150, Finish = 420, Behind = -120, RunSeconds = 1.9f, LateSeconds = 2.5f, Away = 1250;

    protected override async Task Happen()
    {
        // Both runs start here, before either is awaited, so the cheer and his line play while she
        // may still be running.
        var runs = new[] { Run(boy, Finish, RunSeconds), Run(girl, Behind, LateSeconds) };
        await runs[0];
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.cheer);
        boy.Feel(Mood.Proud);
        boy.State.PlayOnce("clear");
        await Say(SE406_SoundKey.kr_se406_fch_03);
        await runs[1];
        girl.Feel(Mood.Sad);
        await Pause(0.8f);
    }

    protected override async Task GoOn()
    {
        await Say(SE406_SoundKey.kr_se406_na_07_1);
        Feel(Mood.Glad);
        await Say(SE406_SoundKey.together);
        // From 420 he runs to 1670 and she to 1470, always 200 behind him.
        await Task.WhenAll(Run(boy, boy.Node.Position.X + Away, RunSeconds), Run(girl, boy.Node.Position.X + Away - 200, RunSeconds));
    }

    protected override void OnCreate()
    {
        foreach (var (friend, x) in new[] { (boy, Start), (girl, Start - 100) })
            friend.Node.LocalPosition = friend.Node.LocalPosition with { X = x };
    }
}
