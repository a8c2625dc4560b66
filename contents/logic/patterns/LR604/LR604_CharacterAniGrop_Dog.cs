namespace Tovana.Contents.Logic.LR604;

/// <summary>Trots to its kennel, and lies down before the door.</summary>
public sealed class LR604_CharacterAniGrop_Dog : LR604_CharacterAniGrop
{
    protected override async Task GoHome()
    {
        await Follow(Route.Straight(HomeInPosition), "walk", LR604_SoundKey.mo401_14_footsteps);
        SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn401_02_stageclear);
    }
}
