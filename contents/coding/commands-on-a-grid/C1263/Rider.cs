namespace Tovana.Contents.Coding.C1263;

/// <summary>Somebody who waits for the car.</summary>
/// <param name="Who">A guest.</param>
/// <param name="Thing">What is carried along.</param>
/// <param name="Thanks">The key of what is said when the car has come.</param>
/// <param name="Sits">Whether it is somebody who sits on a bench while waiting.</param>
internal sealed record Rider(string Who, string? Thing, string Thanks, bool Sits = false)
{
    private const float ThingSize = 130;

    public SkeletonData Data => Guests.Get(Who);

    public void Equip(SkeletonRenderer figure)
    {
        if (Thing is not null)
            figure.Hold(Pictures.Get(Thing), ThingSize);
    }
}
