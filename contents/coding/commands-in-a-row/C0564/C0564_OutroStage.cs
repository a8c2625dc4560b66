/*
 * Plays the ending: the music is hushed, the fairy flies in a half circle over the rainbow while
 * its colours spread with her, then she joins her friends and they cheer. Run awaits one step
 * after the other and completes the stage last. Its scene has to set the fairy, the rainbow, the
 * friends and the trail before that.
 */
namespace Tovana.Contents.Coding.C0564;

/// <summary>The fairy flies over the rainbow, and behind her it gets its colours back.</summary>
public sealed class C0564_OutroStage : StageBase
{
    private const float FlightSeconds = 4, CheerSeconds = 1.5f, BelowBand = 90, Softly = 0.2f, HushSeconds = 0.5f, LookSeconds = 0.5f;

    /// <summary>
    /// Lies in the gap that the scene leaves between the third and the fourth friend.
    /// </summary>
    private static readonly Vector2 s_amongFriends = new(0, -510);

    public SkeletonRenderer fairy = null!;

    /// <summary>Over the white one.</summary>
    public SideFill rainbow = null!;

    /// <summary>All who have given her paint, and Vezo.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    public ParticleSystem trail = null!;

    protected override async Task Run()
    {
        SoundManager.Instance.SetLocalVolumeBGM(Softly, HushSeconds);
        foreach (var friend in friends)
            friend.LookAt(fairy.Node);
        await Say(C0564_SoundKey.GreenIsMine);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.c0562_go_5);
        await Paint();
        await fairy.Go(new(s_amongFriends, 0), Gait.Fly, Visit);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.C0562_particles_4);
        Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
        foreach (var friend in friends)
            friend.State.Set(0, "cheer", loop: true);
        fairy.State.Set(0, "correct", loop: true);
        await Say(C0564_SoundKey.kr_c_3_fema_09_17);
        await Say(C0564_SoundKey.kr_c0564_mini_08);
        await Pause(CheerSeconds);
        CompleteStage();
    }

    /// <summary>
    /// Brings the music back here and not in Run, so it also returns when the stage is left before
    /// its end.
    /// </summary>
    protected override void OnDestroy()
    {
        SoundManager.Instance.SetLocalVolumeBGM(SoundManager.DefaultLocalVolumeBGM);
        base.OnDestroy();
    }

    /// <summary>From its left foot to the right one.</summary>
    private async Task Paint()
    {
        fairy.State.Set(0, "fly", loop: true);
        trail.Play();
        // The middle of her half circle lies 90 below the foot of the picture, so she flies that
        // much lower than the middle line of the bands.
        var feet = rainbow.Bounds.Center - new Vector2(0, (rainbow.Bounds.Height / 2) + BelowBand);
        // Scales the radius to the size on screen: at a width of 1060 it is 520 * 1060 / 1316,
        // about 419.
        var (reach, left) = (WhiteRainbow.Radius * rainbow.Bounds.Width / WhiteRainbow.Width, rainbow.Bounds.Left);
        await Tween.Between(180, 0, FlightSeconds, angle =>
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            fairy.Node.Position = new(feet + (new Vector2(cos, sin) * reach), 0);
            // Her x decides how much is painted. She starts above the middle of the left foot and
            // not at the edge of the picture, so the share runs from about 0.1 to 0.9.
            rainbow.Share = Math.Clamp((fairy.Node.Position.X - left) / rainbow.Bounds.Width, 0, 1);
        }).On(fairy.Node).Ease(Ease.InOutSine).Finished(Visit);
        // Fills in the last tenth, which lies to the right of where her flight ends.
        rainbow.Share = 1;
        trail.Stop();
    }
}
