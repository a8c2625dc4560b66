namespace Tovana.Stock;

/// <summary>A sound that begins at a second of a film.</summary>
internal sealed record SoundCue(float Time, SoundClip Clip, float Volume, SoundRole Role);
