namespace Tovana.Contents.Math.MN527;

/// <summary>Out of the maze, into the meadow.</summary>
public sealed class MN527_Outtro : StageBase
{
    private const float WalkSeconds = 2;

    public SkeletonRenderer hero = null!;

    protected override async Task Run()
    {
        await hero.GoBy(-hero.Node.LocalPosition.X, Gait.Walk, Visit, WalkSeconds);
        await Say(MN527_SoundKey.kr_mo424_na2_10);
        hero.State.Set(0, "correct", loop: true);
        await Pause(hero.CallInTurn(Cry.Joy));
        CompleteStage();
    }
}
