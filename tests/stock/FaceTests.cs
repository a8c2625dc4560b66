/*
 * Pastes drawn people and things into a plain photograph at a known place, size and lean, and
 * compares what is found with what was put there. See looks at one photograph by itself through
 * FaceFinder. The test of FaceFollower sends a row of them with rising times, because its answers
 * depend on the pictures before.
 */
namespace Tovana.Stock.Tests;

/// <summary>Faces in photographs.</summary>
public sealed class FaceTests
{
    private const int Width = 256, Height = 192;

    [Theory]
    [InlineData("woman", 0, 0, 150, 0)]
    [InlineData("man", -40, 10, 120, 15)]
    [InlineData("person", 30, -10, 130, -15)]
    [InlineData("woman", 60, 30, 44, 0)]
    public void AFaceIsFoundWhereItIsAndHowItLeans(string who, float x, float y, float size, float degrees)
    {
        var face = See(Pictures.Get(who), new(x, y), size, degrees)!;
        Assert.Equal(98, face.Points.Count);
        // The drawn ones look out of the middle of their pictures.
        var eyes = (face.Points[96] + face.Points[97]) / 2;
        // Offsets count from the middle with y upwards, while the points count down from the top.
        // The man at (-40, 10) should have his eyes near (88, 86), at most 18 away.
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

    [Fact]
    public void AFaceThatIsFollowedGlidesAndGoesWithTheChild()
    {
        var follower = new FaceFollower();
        var (now, man) = (0.0, Pictures.Get("man"));
        FoundFace? Next(Vector2 at, float size = 120)
        {
            // Time moves on by 0.05 s with each picture.
            using var photo = Photograph(man, at, size, 0);
            return follower.See(new(photo), now += 0.05);
        }
        var still = Next(default)!.Points[57];
        // A small move is followed softly, a large one within a few pictures.
        Assert.InRange(Next(new(2, 0))!.Points[57].X - still.X, 0.2f, 1.9f);
        // With the picture after the loop, the follower has six pictures, or 0.3 s, to cover the
        // 50.
        for (var i = 0; i < 5; i++)
            Next(new(-50, 0));
        Assert.InRange(Next(new(-50, 0))!.Points[57].X - still.X, -55, -42);
        // At 900 the man is outside of the photograph. The clock stands at about 0.4 by then, so
        // the face has to be given up within some 0.3 s; the check also ends a loop that would go
        // on forever.
        while (Next(new(900, 0)) is not null)
            Assert.InRange(now, 0, 0.7);
    }

    /// <summary>Photographs a picture; it leans to the right by these degrees.</summary>
    private static FoundFace? See(Picture picture, Vector2 at, float size, float degrees)
    {
        using var photo = Photograph(picture, at, size, degrees);
        return FaceFinder.Find(photo);
    }

    private static Texture Photograph(Picture picture, Vector2 at, float size, float degrees) =>
        Picture.Draw($"photo {picture} {at} {size} {degrees}", Width, Height, p =>
        {
            p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), Color.Rgb(0x7090A0));
            p.At(Craft.Turned(at.X, at.Y, -degrees), p => p.Draw(picture, Rect.Around(default, new(size))));
        }).ToTexture();
}
