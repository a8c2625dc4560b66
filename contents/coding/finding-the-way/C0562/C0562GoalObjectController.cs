namespace Tovana.Contents.Coding.C0562;

/// <summary>A house with a fairy in it, who comes out when somebody knocks.</summary>
public sealed class C0562GoalObjectController : MakePathBaseGoalObject
{
    private const float BesideDoor = 56, Apart = 62, Before = 24, InDoorSeconds = 1.5f, SecondsAfterPath = 0.15f;

    public Doorway door = null!;

    /// <summary>Who lives here.</summary>
    public SkeletonRenderer fairy = null!;

    /// <summary>Whether the path comes to the house from the right.</summary>
    public bool isReachedFromRight;

    /// <summary>Where one knocks, and where the two meet.</summary>
    public Vector2 PawnKnockAnchorPosition => At(Side * BesideDoor, Before / 2);
    public Vector2 PawnMeetingAnchorPosition => At(Side * (Apart + 34), Before);
    public Vector2 FairyMeetingAnchorPosition => At(-Side * Apart, Before);

    private int Side => isReachedFromRight ? 1 : -1;

    /// <summary>One sees the whole path before the house comes.</summary>
    public override async Task Appear(CancellationToken token)
    {
        await Wait.Seconds(SecondsAfterPath, token);
        await base.Appear(token);
    }

    /// <summary>The door opens, one sees the fairy in it, and she comes out.</summary>
    public async Task StartOutroAsync(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(C0562_SoundKey.C0562HouseOpenDoor);
        await Task.WhenAll(door.Open(), Wait.Seconds(InDoorSeconds, token));
        await door.Leave(fairy, FairyMeetingAnchorPosition);
        fairy.Skeleton.ScaleX = Side;
    }

    private Vector2 At(float x, float before) => door.Node.Position.AsVector2() + new Vector2(x, -before);
}
