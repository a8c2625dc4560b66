namespace Tovana.Contents.Logic.LS402;

/// <summary>Shows an animal a second time, without its colors and in just the same pose.</summary>
public sealed class LS402Pale : Renderer
{
    public SkeletonRenderer animal = null!;

    public LS402Pale() => Filter = PictureFilter.Grey;

    public override Rect LocalBounds => animal.LocalBounds;

    protected override void Draw(Painter painter) => animal.Skeleton.Draw(painter, Color, animal.Size);
}
