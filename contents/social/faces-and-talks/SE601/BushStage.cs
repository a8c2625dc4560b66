/*
 * Plays the meeting at the bush. OnCreate makes the boy small, Happen brings the girl to her stop
 * and lets him jump out, and GoOn ends it with laughter. The scene has to set the bush, the stop,
 * the landing place and his lower sorting order beforehand.
 */
namespace Tovana.Contents.Social.SE601.Scripts;

/// <summary>A girl strolls past a bush, and a boy jumps out of it.</summary>
public sealed class BushStage : SE601_Stage
{
    private const float JumpSeconds = 0.8f, JumpHeight = 220, Crouching = 0.5f, Hidden = 50;

    public Node bush = null!;

    /// <summary>Where she stops, and where he lands.</summary>
    public Vector3 stop;
    public Vector2 landing;

    protected override async Task Happen()
    {
        await Task.WhenAll(hero.Go(stop, Gait.Walk, Visit), Say(SE601_SoundKey.walk));
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.rustle);
        bush.ShakePlace(new(20, 0));
        other.Feel(Mood.Glad);
        // The jump is started but not yet awaited, so that the spring sounds with it. The next
        // await waits for both the jump and his line.
        var jump = Jump();
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.c0162_13_spring);
        await Task.WhenAll(jump, Say(SE601_SoundKey.kr_se601_ch_01_2));
        hero.Feel(mood);
        hero.State.PlayOnce("surprise");
        await Say(SE601_SoundKey.kr_se601_fch_05_2);
        await Pause(0.4f);
    }

    // Behind the bush he makes himself small.
    protected override void OnCreate()
    {
        other.Node.LocalScale = new(Crouching);
        other.Node.LocalPosition += new Vector3(0, Hidden, 0);
    }

    private async Task Jump()
    {
        other.Node.ScaleTo(1, JumpSeconds / 2);
        other.Node.JumpTo(landing, JumpHeight, JumpSeconds);
        await Pause(JumpSeconds / 2);
        // Halfway, after 0.4 seconds, he comes from behind the bush to the front. The scene gives
        // him 15, the bush 18 and the girl 20, so he goes to 21.
        other.SortingOrder = hero.SortingOrder + 1;
        await Pause(JumpSeconds / 2);
    }

    protected override Task GoOn() => Task.WhenAll(Laugh(1.2f), Say(SE601_SoundKey.kr_se601_fch_06));
}
