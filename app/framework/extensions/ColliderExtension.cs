namespace Tovana.Common.Extensions;

/// <summary>Finds room for solid things.</summary>
public static class ColliderExtension
{
    private const float Step = 6;

    /// <summary>Lifts the thing that has this shape until it lies on top of all that it was dropped into. Where there is no room in sight, it stays, and pushes.</summary>
    public static void ExRiseOutOfOthers(this Collider shape, Node thing)
    {
        var place = thing.Position;
        while (thing.Game.Physics.AllTouching(shape).Any(static other => !other.IsTrigger))
        {
            thing.Position += new Vector3(0, Step, 0);
            if (shape.Bounds.Top < Screen.Height / 2)
                continue;
            thing.Position = place;
            return;
        }
    }
}
