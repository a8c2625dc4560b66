namespace Tovana.Stock.Tests;

/// <summary>Faces in photographs.</summary>
public sealed class FaceTests
{
    private const int Width = 256, Height = 192;

    [Theory]
    [InlineData("woman", 0, 0, 150, 0)]
    [InlineData("man", -40, 10, 120, 15)]
    [InlineData("person", 30, -10, 130, -15)]
    public void AFaceIsFoundWhereItIsAndHowItLeans(string who, float x, float y, float size, float degrees)
    {
        var face = See(Pictures.Get(who), new(x, y), size, degrees)!;
        Assert.Equal(98, face.Points.Count);
        // The drawn ones look out of the middle of their pictures.
        var eyes = (face.Points[96] + face.Points[97]) / 2;
        Assert.InRange(Vector2.Distance(eyes, new((Width / 2) + x, (Height / 2) - y)), 0, size * 0.15f);
        Assert.InRange(face.Angles.Z - degrees, -8, 8);
        Assert.InRange(MathF.Abs(face.Angles.X) + MathF.Abs(face.Angles.Y), 0, 30);
        Assert.True(face.Points[0].X < face.Points[60].X && face.Points[72].X < face.Points[32].X && face.Points[85].Y < face.Points[16].Y);
    }

    [Theory]
    [InlineData("red-apple")]
    [InlineData("house")]
    [InlineData("soccer-ball")]
    public void NothingElseIsTakenForAFace(string what) => Assert.Null(See(Pictures.Get(what), default, 150, 0));

    /// <summary>Photographs a picture; it leans to the right by these degrees.</summary>
    private static FoundFace? See(Picture picture, Vector2 at, float size, float degrees)
    {
        using var photo = Picture.Draw($"photo {picture} {at} {size} {degrees}", Width, Height, p =>
        {
            p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), Color.Rgb(0x7090A0));
            p.At(Craft.Turned(at.X, at.Y, -degrees), p => p.Draw(picture, Rect.Around(default, new(size))));
        }).ToTexture();
        return FaceFinder.Find(photo);
    }
}
