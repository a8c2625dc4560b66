namespace Tovana.Contents.Logic.LR604;

/// <summary>Runs to its tree, and up the trunk into the hole.</summary>
public sealed class LR604_CharacterAniGrop_Squirrel : LR604_CharacterAniGrop
{
    private const float RunSeconds = 1.4f;

    protected override Task GoHome() =>
        Follow(Route.Straight(HomeInPosition with { Y = Node.Position.Y }, HomeInPosition), "run", LR604_SoundKey.mo401_14_footsteps, RunSeconds);
}
