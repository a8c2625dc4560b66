/*
 * Plays the closing scene in a fixed order: cheers, two photos, the announcer's words, the
 * driver's goodbye. The poses loop, so the pauses and spoken lines alone set how long each is
 * seen.
 */
namespace Tovana.Contents.Coding.C0964;

/// <summary>Everybody takes photos of the driver, and then she says goodbye.</summary>
public sealed class C0964_Outro : StageBase
{
    private const float CheerSeconds = 2.5f, PhotoSeconds = 0.7f, GoodbyeSeconds = 1.5f;

    public SkeletonRenderer man = null!, guideVezez = null!;
    public Audience audience = null!;

    protected override async Task Run()
    {
        audience.Cheer(C0964_SoundKey.IntroCheer1, C0964_SoundKey.IntroCheer2);
        guideVezez.State.Set(0, "clear", loop: true);
        man.State.Set(0, "clap", loop: true);
        await Pause(CheerSeconds);
        guideVezez.State.Set(0, "hold", loop: true);
        // Two shutter sounds, 0.7 seconds apart, while she holds her pose for 1.4 seconds in all.
        for (var i = 0; i < 2; i++)
        {
            SoundLoader.PlaySfxFromKey(C0964_SoundKey.OutroShutter);
            await Pause(PhotoSeconds);
        }
        man.State.Set(0, "talk", loop: true);
        await Say(C0964_SoundKey.kr_c0964_mch_10);
        man.State.Set(0, "clap", loop: true);
        // Awaited, so that the crowd is quiet before she speaks.
        await audience.Hush(Visit);
        guideVezez.State.Set(0, "talk", loop: true);
        await Say(C0964_SoundKey.kr_c0964_po_02);
        guideVezez.State.Set(0, "greeting", loop: true);
        await Pause(GoodbyeSeconds);
        CompleteStage();
    }
}
