namespace Tovana.Contents.Logic.LR604;

/// <summary>Trots to its kennel, and lies down before the door.</summary>
public sealed class LR604_CharacterAniGrop_Dog : LR604_CharacterAniGrop
{
    protected override Task GoHome() => Follow(Route.Straight(HomeInPosition), "walk", LR604_SoundKey.mo401_14_footsteps);
}
