namespace Tovana.Contents.Logic.LR604;

/// <summary>Flies up in one arc, and into its nest from above.</summary>
public sealed class LR604_CharacterAniGrop_Bird : LR604_CharacterAniGrop
{
    protected override Task GoHome() =>
        Follow(Route.Smooth(Vector3.Lerp(Node.Position, HomeInPosition, 0.5f) + new Vector3(0, 230, 0), HomeInPosition), "fly", LR604_SoundKey.mo680_03_birdfly);
}
