namespace Tovana.Contents.Math.MO644;

/// <summary>A flight over the garden, from the girl to the door that the witch closes.</summary>
public sealed class MO644_Intro : GardenFlight
{
    public SkeletonRenderer hero = null!, witch = null!, door = null!;

    /// <summary>The magic on the door.</summary>
    public ParticleSystem effect = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        witch.Node.IsSwitchedOn = false;
    }

    protected override async Task Travel(Camera camera)
    {
        await Meet(camera, MO644_SoundKey.kr_mo644_ch_fe_02);
        witch.Node.IsSwitchedOn = true;
        await Task.WhenAll(
            camera.Tour([new(End + Middle, Near, Seconds: 2)], Visit),
            witch.Walk(End + new Vector2(900, 0), MO644_SoundKey.mo440_03_footstepsingle, Visit));
        witch.State.Set(0, "correct", loop: true);
        await Say(MO644_SoundKey.kr_mo644_ch_fe_03);
        SoundLoader.PlaySfxFromKey(MO644_SoundKey.mo405_02_dooropen);
        door.State.Set(0, "open");
        effect.PlayOnce(door.Node.Position + new Vector3(0, 450, 0));
        await Pause(1.5f);
        door.State.Set(0, "close");
        await Task.WhenAll(Say(MO644_SoundKey.Rule), camera.Tour([new(default, Above)], Visit));
    }
}
