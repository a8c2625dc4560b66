namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>A trampoline that gives way under whoever lands on it.</summary>
public sealed class SE404_Trampoline : Component
{
    private const float High = 100, Low = 34, JumpSeconds = 0.75f, Dip = 0.84f, DipSeconds = 0.6f;

    /// <summary>Where one stands on it.</summary>
    public Vector3 Mat => Node.ToWorld(new Vector3(0, Things.TrampolineMat, 0));

    public static SE404_Trampoline Add(Node parent, Vector2 feet, float size, Color color, int order)
    {
        var node = new Node("trampoline", parent) { LocalPosition = new(feet, 0), LocalScale = new(size) };
        var look = Things.Trampoline(color);
        node.Picture(look, new(0, look.Size.Y / 2), order: order);
        return node.Add<SE404_Trampoline>();
    }

    /// <summary>Jumps once as high as it can, and lands where it stood.</summary>
    public Task Jump(SkeletonRenderer friend, CancellationToken token) => Jump(friend, High, token);

    /// <summary>Bounces a little all the time.</summary>
    public async Task Bounce(SkeletonRenderer friend, CancellationToken token)
    {
        while (true)
            await Jump(friend, Low, token);
    }

    private async Task Jump(SkeletonRenderer friend, float height, CancellationToken token)
    {
        friend.State.Set(0, "stay", loop: true);
        var size = Node.LocalScale.X;
        Node.ScaleTo(Node.LocalScale, DipSeconds).From(new(size, size * Dip, size)).Ease(Ease.OutElastic);
        await friend.Node.JumpTo(Mat, height * size, JumpSeconds).Finished(token);
    }
}
