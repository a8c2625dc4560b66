namespace Tovana.Contents.Math.MO644;

/// <summary>The door opens, and the girl walks out into the meadow.</summary>
public sealed class MO644_Outtro : StageBase
{
    private const float Outside = 220;

    /// <summary>First only the girl in the meadow is seen, then the witch on her wall, too.</summary>
    private static readonly CameraStop s_close = new(new(150, -100), 440, Seconds: 1.5f), s_all = new(default);

    public SkeletonRenderer hero = null!, door = null!, witch = null!;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(MO644_SoundKey.mo405_02_dooropen);
        door.State.Set(0, "open");
        await Pause(0.8f);
        hero.Node.IsSwitchedOn = true;
        Game.Screen.MainCamera!.GoTo(s_close);
        await hero.Walk(new(Outside, hero.Node.LocalPosition.Y), MO644_SoundKey.mo440_03_footstepsingle, Visit);
        hero.State.Set(0, "correct", loop: true);
        await Say(MO644_SoundKey.kr_mo644_ch_fe_06);
        Game.Screen.MainCamera!.GoTo(s_all);
        witch.State.Set(0, "greeting", loop: true);
        await Pause(SoundLoader.PlaySfxFromKey(MO644_SoundKey.Laugh));
        await Say(MO644_SoundKey.Goodbye);
        CompleteStage();
    }

    protected override void OnCreate() => hero.Node.IsSwitchedOn = false;
}
