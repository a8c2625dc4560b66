/*
 * The girl holds a teddy from the start and gives it to the sad boy, and later they hug.
 */
namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>He misses his teddy, and she gives him hers.</summary>
public sealed class TeddyStage : SE406_Stage
{
    private const float TeddyHeight = 130;

    private static readonly Picture s_teddy = Pictures.Get("teddy bear");

    protected override async Task Happen()
    {
        boy.Feel(Mood.Sad);
        await Say(SE406_SoundKey.alone);
        // Giving and speaking run side by side; the faces change only when both are done.
        await Task.WhenAll(girl.Give(boy, s_teddy, TeddyHeight, Visit), Say(SE406_SoundKey.kr_se406_fch_04));
        boy.Feel(Mood.Glad);
        girl.Feel(Mood.Proud);
        await Pause(0.8f);
    }

    protected override async Task GoOn()
    {
        await Task.WhenAll(girl.Hug(boy, Visit), Say(SE406_SoundKey.kr_se406_ch_02_1));
        await Pause(1);
    }

    /// <summary>
    /// Same picture and height as in Happen, so what she gives matches what she held.
    /// </summary>
    protected override void OnCreate() => girl.Hold(s_teddy, TeddyHeight);
}
