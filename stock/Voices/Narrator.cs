namespace Tovana.Stock;

/// <summary>The English voice: a small speech model that comes with the app and says one sentence after the other, far faster than life.</summary>
internal sealed class Narrator : IDisposable
{
    private const int Rate = 24000;

    private static readonly string s_folder = Path.Combine(Installed.Folder, "stock", "narrator");

#pragma warning disable CA2213 // Sentences may still be on their way when the app ends, and it holds nothing.
    private readonly SemaphoreSlim _turn = new(1);
#pragma warning restore CA2213
    private SpeechSounds? _sounds;
    private Model? _model;
    private bool _isOver;

    /// <summary>Whether it has spoken since it last gave its memory back.</summary>
    public bool IsAwake => Volatile.Read(ref _model) is not null;

    /// <summary>Speaks a sentence; null when nothing in it can be said.</summary>
    public async Task<SoundClip?> Say(string sentence, float tempo)
    {
        await _turn.WaitAsync();
        try
        {
            if (_isOver)
                return null;
            _sounds ??= new SpeechSounds(s_folder);
            _model ??= new Model(Path.Combine(s_folder, "narrator.ort"));
            float[][] pieces = [.. _sounds.Of(sentence).Select(sounds => _model.Run<float>(("ids", Model.Row(sounds)), ("speed", Model.List(tempo))))];
            var samples = pieces is [var whole] ? whole : [.. pieces.SelectMany(static piece => piece)];
            return samples.Length > 0 ? new SoundClip(sentence, samples, 1, Rate) : null;
        }
        finally
        {
            _turn.Release();
        }
    }

    /// <summary>Gives its memory back until somebody wants to hear it again, unless it is speaking.</summary>
    public void Rest()
    {
        if (!_turn.Wait(0))
            return;
        Close();
        _turn.Release();
    }

    /// <summary>Waits for the sentence that is being said, but not for those after it.</summary>
    public void Dispose()
    {
        _turn.Wait();
        _isOver = true;
        Close();
        _turn.Release();
    }

    private void Close()
    {
        _sounds?.Dispose();
        _model?.Dispose();
        (_sounds, _model) = (null, null);
    }
}
