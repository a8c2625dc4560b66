namespace Tovana.Contents.Exp.E1563;

/// <summary>Gives a sunshade the roof that the child has chosen, as soon as it is seen.</summary>
public sealed class ChosenRoof : Component
{
    private SkeletonRenderer _shade = null!;
    private ShadeChoice _choice = null!;

    internal static SkeletonRenderer Add(Node parent, ShadeChoice choice, Vector2 at, float size, int order)
    {
        var shade = parent.Figure(Sunshade.Clever, at, size, order);
        shade.Node.Add<ChosenRoof>(roof => (roof._shade, roof._choice) = (shade, choice));
        return shade;
    }

    protected override void OnEnable() => _shade?.Turn(_choice.Shape);
}
