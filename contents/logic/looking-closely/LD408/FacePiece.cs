namespace Tovana.Contents.Logic.LD408;

/// <summary>A round piece of somebody's face.</summary>
internal static class FacePiece
{
    /// <param name="who">Whose face it is.</param>
    /// <param name="at">Its middle, seen from the neck.</param>
    /// <param name="size">How wide it is, as large as the face itself.</param>
    public static Picture Of(SkeletonData who, Vector2 at, float size)
    {
        var look = who.ToSprite();
        var figure = look.Picture!;
        var head = new Skeleton(who).PlaceOf(who.FindBone("head"));
        var middle = Vector2.Transform(at, head) + ((look.Pivot - new Vector2(0.5f)) * figure.Size);
        return Picture.Draw($"piece of {who.Name} {at}", size, size, p =>
        {
            var piece = Shape.Circle(default, (size / 2) - 2);
            // Large and small friends have pieces of one size.
            p.Within(piece, p => p.At(Matrix3x2.CreateTranslation(-middle) * Matrix3x2.CreateScale(1 / head.M22), figure.Draw));
            p.Stroke(piece, Color.White, 4);
        });
    }
}
