namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Something that is heard all the time, like applause or an engine. It fades when it is over, and ends with the thing that makes it.</summary>
public sealed class Noise : Component
{
    private readonly List<Node> _loops = [];

    public void Begin(params IReadOnlyList<string> keys)
    {
        foreach (var key in keys)
            if (SoundLoader.PlaySfxLoopFromKey(key) is { } loop)
                _loops.Add(loop);
    }

    public async Task Fade(CancellationToken token)
    {
        Node[] loops = [.. _loops];
        await Task.WhenAll(loops.Select(loop => loop.FadeAway().Finished(token)));
        foreach (var loop in loops)
            _loops.Remove(loop);
    }

    protected override void OnDestroy()
    {
        foreach (var loop in _loops)
            loop.Destroy();
    }
}
