namespace Tovana.Stock;

/// <summary>What the net sees at one place of a picture.</summary>
/// <param name="Sure">How sure it is that this is a face, from 0 to 1.</param>
/// <param name="Next">Where to look for the face in the next picture: its middle, how large it is, how it leans.</param>
internal readonly record struct SeenFace(FoundFace Face, float Sure, Vector4 Next)
{
    /// <summary>Whether this is the face that was seen at another place already.</summary>
    public bool IsAt(Vector4 place) => Vector2.Distance(new(Next.X, Next.Y), new(place.X, place.Y)) < MathF.Max(Next.Z, place.Z) / 4;
}
