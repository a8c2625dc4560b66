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
    private readonly ConcurrentDictionary<Festival, bool> _all = new();
    private volatile bool _isOver;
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
                while (_resting.TryTake(out var festival))
                    End(festival);
        }
    }

    /// <summary>Ends also those that are speaking: nobody will hear them, and they would leave their files behind.</summary>
    public void Dispose()
    {
        _isOver = true;
        foreach (var festival in _all.Keys)
            End(festival);
    }

    private void End(Festival festival)
    {
        _all.TryRemove(festival, out _);
        festival.Dispose();
    }

    private async Task<byte[]?> SayEnglish(string sentence, float tempo)
    {
        if (_isOver)
            return null;
        if (!_resting.TryTake(out var festival))
            _all[festival = new Festival()] = true;
        try
        {
            var sound = await festival.Say(sentence, tempo);
            if (sound is not null)
                _resting.Add(festival);
            else
                End(festival);
            return sound;
        }
        catch
        {
            End(festival);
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
        catch (Exception error) when (error is IOException or InvalidDataException or InvalidOperationException or OperationCanceledException)
        {
            // The process ended or is stuck; the next sentence gets a new one.
        }
        return null;
    }
}
