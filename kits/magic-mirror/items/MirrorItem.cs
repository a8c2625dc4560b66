namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.ARItem;

/// <summary>Something to wear that takes the child's painting.</summary>
/// <param name="Shape">Its white body, on which the painting is seen.</param>
/// <param name="Over">What stays as it is: edges, glass.</param>
/// <param name="Pattern">How often the painting stands on it.</param>
/// <param name="Place">Where its middle is, seen from its place in the face.</param>
public sealed record MirrorItem(Picture Shape, Picture Over, EPatternType Pattern, Vector2 Place = default)
{
    /// <summary>A key with it, not painted yet.</summary>
    public Picture Icon { get; } = Over.On(Shape, Over.Size).On(Things.Key("", Colors.Purple), new(92));

    internal Node Make(Node parent, PatternTextureManager patterns, int order)
    {
        var node = new Node(Shape.Name, parent, active: false) { LocalPosition = new(Place, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Add<SpriteMask>(mask => mask.Sprite = new Sprite(Shape));
        node.Picture(Shape, Vector2.Zero);
        new Node("painting", node).Add<SpriteRenderer>(painting =>
        {
            painting.Sprite = patterns.GetPatternSprite(Pattern, MathF.Max(Shape.Size.X, Shape.Size.Y));
            (painting.SortingLayer, painting.SortingOrder, painting.Masking) = (SortingLayers.Object, 1, Masking.Inside);
        });
        node.Picture(Over, Vector2.Zero, order: 2);
        return node;
    }
}
