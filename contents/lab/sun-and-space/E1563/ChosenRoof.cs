namespace Tovana.Contents.Exp.E1563;

/// <summary>Gives a sunshade the roof that the child has chosen, as soon as it is seen.</summary>
public sealed class ChosenRoof : Component
{
    /// <summary>Behind all friends at the pond.</summary>
    public const int Order = -1;

    private SkeletonRenderer _shade = null!;

    /// <summary>The pond at which the sunshade of the child stands, in the middle or aside.</summary>
    internal static Backdrop At(Backdrop pond, float x) => pond.With(place => Add(place, new(x, pond.Where(Place.Ground).Bottom + 30), 1, Order));

    internal static SkeletonRenderer Add(Node parent, Vector2 at, float size, int order)
    {
        var shade = parent.Figure(Sunshade.Clever, at, size, order);
        shade.Node.Add<ChosenRoof>(roof => roof._shade = shade).Show();
        return shade;
    }

    protected override void OnEnable() => Show();

    private void Show() => _shade?.Turn(Made.Find<ShadeChoice>()?.Shape ?? ShadeShape.Leaf);
}
