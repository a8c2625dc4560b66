namespace Tovana.VaskLab;

/// <summary>A part of a track: gives its animations one after another.</summary>
public interface INext
{
    /// <summary>The next animation, or null when there is none until the next reset.</summary>
    AniTrackProps? Next();

    void Reset();
}
