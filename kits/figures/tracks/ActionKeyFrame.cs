namespace Tovana.VaskLab;

/// <summary>Something that happens when the track comes to it.</summary>
public sealed class ActionKeyFrame(Action action) : INext
{
    public AniTrackProps? Next()
    {
        action();
        return null;
    }

    public void Reset() { }
}
