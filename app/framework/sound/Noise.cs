namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Something that is heard all the time, like applause or an engine. It fades when it is over, and ends with the thing that makes it.</summary>
public sealed class Noise : Component
{
    private const float FadeSeconds = 0.5f;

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
        await Task.WhenAll(loops.Select(loop =>
        {
            var source = loop.Get<SoundSource>()!;
            return Tween.Between(source.Volume, 0, FadeSeconds, volume => source.Volume = volume).On(loop).Finished(token);
        }));
        foreach (var loop in loops)
        {
            _loops.Remove(loop);
            loop.Destroy();
        }
    }

    protected override void OnDestroy()
    {
        foreach (var loop in _loops)
            loop.Destroy();
    }
}
