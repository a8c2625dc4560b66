namespace Tovana.Contents.Exp.E0862;

/// <summary>Somebody in the band, who plays one of a few tunes.</summary>
/// <param name="Who">The figure.</param>
/// <param name="Notes">The keys of its notes, from 1 to 8.</param>
/// <param name="Act">What one sees it do then.</param>
/// <param name="Beam">Its light.</param>
/// <param name="Show">One of these flies through the hall while it plays.</param>
/// <param name="Tunes">A number from 1 to 8 for each note, a point for a pause.</param>
public sealed record Performer(SkeletonRenderer Who, NumberedKeys Notes, string Act, SpriteRenderer Beam, IReadOnlyList<ParticleSystem> Show, params IReadOnlyList<string> Tunes);
