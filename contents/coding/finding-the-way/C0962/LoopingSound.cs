namespace Tovana.Contents.Coding.C0962;

/// <summary>One sound that goes on until another takes its place. The same one isn't begun anew.</summary>
internal sealed class LoopingSound
{
    private string _key = "";
    private Node? _sound;

    /// <param name="key">An empty one is silence.</param>
    public void Play(string key)
    {
        if (key == _key)
            return;
        _key = key;
        if (_sound.Alive())
            _sound.Destroy();
        _sound = key.Length > 0 ? SoundLoader.PlaySfxLoopFromKey(key) : null;
    }
}
