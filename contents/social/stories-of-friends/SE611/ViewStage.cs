namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Somebody large stands before the show, and moves aside.</summary>
public sealed class ViewStage : SE611_Stage
{
    private const float Way = 330;

    /// <summary>Who dances, and who stands in the way.</summary>
    public SkeletonRenderer dancer = null!, subCharacter = null!;

    protected override void Init()
    {
        base.Init();
        dancer.State.Set(0, "dance", loop: true);
        subCharacter.State.Set(0, "back", loop: true);
    }

    protected override async Task Act()
    {
        await subCharacter.GoBy(Way, Gait.Walk, Visit);
        friend.LookAt(dancer.Node);
        friend.State.Set(0, "clear", loop: true);
    }
}
