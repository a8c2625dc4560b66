namespace Tovana.Contents.Social.SE612;

/// <summary>A girl looks for a boy, who jumps out of a bush.</summary>
public sealed class BushStage : ChatStage
{
    private const float Low = 125, JumpHeight = 160, JumpSeconds = 0.7f;

    public Node bush = null!;

    /// <summary>Where the boy lands.</summary>
    public Vector2 place;

    /// <summary>What she says while she looks for him.</summary>
    public string where = "";

    protected override void OnCreate()
    {
        base.OnCreate();
        friend.Node.IsSwitchedOn = false;
    }

    protected override async Task Happen()
    {
        speaker.State.Set(0, "curious", loop: true);
        bush.ShakePlace(new(8, 0));
        SoundLoader.PlaySfxFromKey(SE612_SoundKey.rustle);
        await Say(where);
        speaker.State.Set(0, "idle", loop: true);
        friend.Node.IsSwitchedOn = true;
        var order = friend.SortingOrder;
        friend.State.PlayOnce("jump");
        SoundLoader.PlaySfxFromKey(SE612_SoundKey.rustle);
        SoundLoader.PlayFromKey(hi);
        speaker.State.PlayOnce("surprise");
        await friend.Node.JumpTo(place, JumpHeight, JumpSeconds).Finished(Visit);
        friend.SortingOrder = order + 20;
        await SoundLoader.Quiet(Visit);
    }

    protected override async Task GoOn()
    {
        friend.State.Set(0, "back", loop: true);
        await speaker.Go(bush.Position + new Vector3(0, -Low, 0), Gait.Run, Visit);
        speaker.SortingOrder = 1;
    }
}
