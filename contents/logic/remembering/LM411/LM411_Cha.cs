namespace Tovana.Contents.Logic.LM411;

/// <summary>A dancer, of whom only the eyes are seen in the dark.</summary>
public sealed class LM411_Cha : Component
{
    private const string Eyes = "eyes";
    private const float Outside = 1250, ReturnSeconds = 2.5f, LongWay = 1080, GlanceWay = 16, GlanceSeconds = 0.25f;

    public SkeletonRenderer chaSpineAnim = null!;

    /// <summary>The key of what he says when the child asks for somebody else, and touches him.</summary>
    public string here = "";

    private Vector2 _home;

    public static LM411_Cha Add(Node parent, SkeletonData who, Vector2 at, float height, int order)
    {
        var spine = parent.Figure(who, at, height: height, order: order);
        spine.Node.Area(spine.LocalBounds.Size, spine.LocalBounds.Center);
        return spine.Node.Add<LM411_Cha>(own => (own.chaSpineAnim, own._home) = (spine, at));
    }

    public void DarkOn(bool darkOn)
    {
        foreach (var slot in chaSpineAnim.Skeleton.Slots)
            if (slot.Data.Name != Eyes)
                slot.Color = Color.White.WithAlpha(darkOn ? 0 : 1);
    }

    /// <summary>In the dark his eyes go to this side, below 0 to the left.</summary>
    public void Glance(int side) => Node.MoveLocalTo(new Vector3(_home.X + (side * GlanceWay), _home.Y, 0), GlanceSeconds).Ease(Ease.InOutQuad);

    /// <summary>Is back at his place, as if nothing had happened.</summary>
    public void Return()
    {
        Node.IsSwitchedOn = true;
        Node.LocalPosition = new(_home, 0);
        DarkOn(false);
    }

    /// <summary>Comes back from outside.</summary>
    public async Task WalkIn(CancellationToken token)
    {
        Return();
        // Everybody walks to the right.
        Node.LocalPosition = new(-Outside, _home.Y, 0);
        // All come with the same music: whoever has a long way runs.
        await chaSpineAnim.Go(Node.Parent!.ToWorld(new(_home, 0)), _home.X + Outside > LongWay ? Gait.Run : Gait.Walk, token, ReturnSeconds);
    }
}
