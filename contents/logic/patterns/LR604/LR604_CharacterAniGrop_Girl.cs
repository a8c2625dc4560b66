namespace Tovana.Contents.Logic.LR604;

/// <summary>Walks to her house, goes in and shuts the door.</summary>
public sealed class LR604_CharacterAniGrop_Girl : LR604_CharacterAniGrop
{
    public Doorway DoorAnimation = null!;

    protected override async Task GoHome()
    {
        await Follow(Route.Straight(HomeInPosition), "walk", LR604_SoundKey.mo401_14_footsteps);
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.door);
        await DoorAnimation.Open();
        await DoorAnimation.Enter(CharacterAni);
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.door);
        await DoorAnimation.Close();
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn509_08_click);
    }

    /// <summary>Nobody sees her do it.</summary>
    protected override void Sleep() => CharacterAni.State.Set(0, "idle", loop: true);
}
