namespace Tovana.Stock;

/// <summary>Parts of faces as pictures, for children who put a face together.</summary>
public static class FacePictures
{
    private const float Radius = 58;

    private static readonly Vector2 s_eyes = new(176, 96), s_mouth = new(92, 50), s_head = new(300, 290);

    /// <summary>A strip of somebody's face with its eyes or its mouth, or the head down to the shoulders, as wide as asked for.</summary>
    public static Picture ToPicture(this SkeletonData who, FacePart part, Mood mood, float width)
    {
        var figure = new Skeleton(who);
        figure.Feel(part == FacePart.Mouth ? null : mood, part == FacePart.Eyes ? null : mood);
        var face = LivingEyes.Of(figure).Face;
        var (middle, size) = part switch
        {
            FacePart.Eyes => (new Vector2(0, face.Eye.Y + 8), s_eyes),
            FacePart.Mouth => (face.Mouth - new Vector2(0, 9), s_mouth),
            _ => (new(0, 84), s_head),
        };
        var scale = width / size.X;
        Matrix3x2.Invert(figure.PlaceOf(who.FindBone("head")), out var straight);
        return Picture.Draw($"{part} of {who.Name}: {mood}", width, size.Y * scale, p => p.Within(Craft.Box(0, 0, width, size.Y * scale, Radius), p =>
            p.At(straight * Matrix3x2.CreateTranslation(-middle) * Matrix3x2.CreateScale(scale), p => figure.Draw(p, Color.White))));
    }
}
