using System.Collections.Concurrent;
using System.ComponentModel;

namespace Tovana.Stock;

/// <summary>The speech programs of this computer, several at work at once.</summary>
internal sealed class SpeechPrograms : IDisposable
{
    /// <summary>Half the processor, so that the lecture that loads meanwhile gets its share.</summary>
    private static readonly int s_most = Math.Clamp(Environment.ProcessorCount / 2, 1, 6);

#pragma warning disable CA2213 // Sentences may still be on their way when the app ends, and it holds nothing.
    private readonly SemaphoreSlim _free = new(s_most);
#pragma warning restore CA2213
    private readonly ConcurrentBag<Festival> _resting = [];
    private readonly ConcurrentDictionary<string, bool> _missing = new();

    /// <summary>Speaks one sentence; null when no program can.</summary>
    public async Task<SoundClip?> Say(string sentence, string language, float tempo)
    {
        await _free.WaitAsync();
        try
        {
            var clip = language.StartsWith("en", StringComparison.Ordinal) ? await Try("festival", sentence, () => SayEnglish(sentence, tempo)) : null;
            return clip ?? await Try("espeak-ng", sentence, () => Espeak.Say(sentence, language, tempo));
        }
        finally
        {
            // The last one out ends the processes; they start again in no time.
            if (_free.Release() == s_most - 1)
                Dispose();
        }
    }

    public void Dispose()
    {
        while (_resting.TryTake(out var festival))
            festival.Dispose();
    }

    private async Task<byte[]?> SayEnglish(string sentence, float tempo)
    {
        if (!_resting.TryTake(out var festival))
            festival = new Festival();
        try
        {
            var sound = await festival.Say(sentence, tempo);
            if (sound is not null)
                _resting.Add(festival);
            else
                festival.Dispose();
            return sound;
        }
        catch
        {
            festival.Dispose();
            throw;
        }
    }

    private async Task<SoundClip?> Try(string program, string sentence, Func<Task<byte[]?>> say)
    {
        if (_missing.ContainsKey(program))
            return null;
        try
        {
            return await say() is { } sound ? WavReader.Read(sentence, sound) : null;
        }
        catch (Win32Exception)
        {
            _missing[program] = true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or OperationCanceledException)
        {
            // The process ended or is stuck; the next sentence gets a new one.
        }
        return null;
    }
}
