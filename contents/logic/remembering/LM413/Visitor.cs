namespace Tovana.Contents.Logic.LM413;

/// <summary>Somebody who runs past, or looks into the picture from below and goes again.</summary>
public sealed class Visitor : Component, IDelayAction
{
    private const float RunSeconds = 3.2f, PeepSeconds = 0.7f;

    public SkeletonRenderer spineObj = null!;

    /// <summary>Where he turns round, or goes to.</summary>
    public Vector2 target;

    public bool comesBack;

    public static Visitor Add(Node parent, SkeletonData who, Vector2 from, Vector2 to, bool comesBack, float height, int order)
    {
        var spine = parent.Figure(who, from, height: height, order: order);
        return spine.Node.Add<Visitor>(own => (own.spineObj, own.target, own.comesBack) = (spine, to, comesBack));
    }

    public async Task Run(Task words, CancellationToken token)
    {
        var home = Node.LocalPosition.AsVector2();
        spineObj.State.Set(0, comesBack ? "greeting" : "run", loop: true);
        await Node.MoveLocalTo(target, comesBack ? PeepSeconds : RunSeconds).Ease(comesBack ? Ease.OutBack : Ease.Linear).Finished(token);
        await words;
        if (comesBack)
            await Node.MoveLocalTo(home, PeepSeconds).Finished(token);
        Node.LocalPosition = new(home, 0);
    }
}
