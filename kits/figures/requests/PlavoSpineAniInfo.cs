using System.Collections;

namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>An animation to be played once; by itself a sequence of one.</summary>
public sealed class PlavoSpineAniInfo(string animationName, int trackIndex = 0) : IEnumerable<PlavoSpineAniInfo>
{
    public string animationName { get; } = animationName;
    public int trackIndex { get; } = trackIndex;

    public Action<TrackEntry>? OnStart { get; init; }

    public Action<TrackEntry>? OnComplete { get; init; }

    public IEnumerator<PlavoSpineAniInfo> GetEnumerator()
    {
        yield return this;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
