/*
 * Lets the hero walk up to his waiting friend, has both rejoice while two lines are spoken one
 * after the other, and then completes the stage.
 */
namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>Behind the last door the friends meet.</summary>
public sealed class MO424_Outtro : StageBase
{
    private static readonly CameraStop s_close = new(new(15, -100), 440, Seconds: 2);

    public SkeletonRenderer hero = null!, bimo = null!;

    protected override async Task Run()
    {
        // Not awaited, so that the camera closes in while he walks.
        Game.Screen.MainCamera!.GoTo(s_close);
        await hero.Walk(new(-170, hero.Node.LocalPosition.Y), MO424_SoundKey.c0161_09_footstep, Visit);
        foreach (var friend in new[] { hero, bimo })
            friend.State.Set(0, "correct", loop: true);
        await Say(MO424_SoundKey.kr_com_bi_02_01);
        await Say(MO424_SoundKey.kr_mo424_bi_02);
        CompleteStage();
    }
}
