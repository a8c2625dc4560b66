namespace Tovana.Modules.Shapes;

/// <summary>Lets what is round roll.</summary>
public static class Rolling
{
    /// <summary>Its middle follows a way below its parent, and it turns as far as it gets.</summary>
    public static Tween Roll(this Node node, float radius, Route way, float seconds)
    {
        var (track, start) = (way.From(node.LocalPosition), node.LocalAngles.Z);
        return Tween.Between(0, track.Length, seconds, gone =>
        {
            node.LocalPosition = track.At(gone).Place;
            node.LocalAngles = new(0, 0, start - float.RadiansToDegrees(gone / radius));
        }).On(node);
    }
}
