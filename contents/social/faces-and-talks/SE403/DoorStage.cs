namespace Tovana.Contents.Social.SE403;

/// <summary>Two come to a door in the rain, and only one fits through.</summary>
public sealed class DoorStage : MomentStage
{
    private const float FadeSeconds = 0.4f;

    public Doorway door = null!;

    /// <summary>Where each of them stops.</summary>
    public Vector2 place, friendsPlace;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override async Task Happen()
    {
        SoundLoader.PlaySfxFromKey(SE403_SoundKey.door);
        door.Open().Forget();
        await Task.WhenAll(speaker.Go(new(place, 0), Gait.Walk, Visit), friend.Go(new(friendsPlace, 0), Gait.Walk, Visit));
        friend.Skeleton.ScaleX = -1;
        await Say(hi);
    }

    protected override async Task GoOn()
    {
        await friend.Go(door.Node.Position, Gait.Walk, Visit);
        await door.Enter(friend);
        // She goes on into the house, and he has the door to himself.
        friend.Node.ExFadeActive(false, FadeSeconds);
        await speaker.Go(door.Node.Position, Gait.Walk, Visit);
        await door.Enter(speaker);
    }
}
