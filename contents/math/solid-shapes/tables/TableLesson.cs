namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A way of turning, taught with a solid at somebody's table.</summary>
public sealed record TableLesson(Backdrop Where, Color Table, SkeletonData Friend, Solid Solid, params TurnStep[] Steps)
{
    private const float Size = 1.35f;

    private static readonly Vector2 s_solid = new(90, 50);

    /// <param name="stage">Where it is taught.</param>
    /// <param name="succeeds">The key of the sound when a way is learnt.</param>
    public void Prepare(TurnLesson stage, string succeeds)
    {
        stage.friend = FriendAtTable.Add(stage.Node, Where, Table, Friend);
        stage.solid = TurningSolid.Add(stage.Node, Solid, s_solid, order: 10);
        stage.solid.Node.LocalScale = new(Size);
        stage.success = stage.Node.Effect(Particles.Clear, order: 60);
        (stage.steps, stage.succeeds) = (Steps, succeeds);
    }
}
