using R3;
using Tovana.Common.Script.Manager.API;
using Tovana.Stock;

namespace Tovana.Desktop.Host;

/// <summary>
/// Hears how loud it is, ten times a second, until somebody has spoken and is silent again, and then tells which phrase it was.
/// A microphone that was pulled out is an error, and so are models that can't be read.
/// </summary>
internal sealed class Listener : IDisposable
{
    private const int Loudest = 100;
    private const float Longest = 10, Pause = 1, Step = 0.1f, Threshold = 8, Patience = 1.5f;

    private readonly Microphone _microphone = new();
    private readonly IDisposable _steps;
    private readonly SoundClip _clip;
    private readonly SpokenPhrases _phrases;
    private readonly Action<string, int, string> _tell;
    private float _spoken, _silent, _deaf, _time;
    private int _heard;
    private bool _isDisposed;

    /// <param name="phrases">What may be said.</param>
    /// <param name="tell">Told the state of the recording, how loud it is, and at its end the phrase.</param>
    public Listener(SpokenPhrases phrases, Action<string, int, string> tell)
    {
        (_phrases, _tell) = (phrases, tell);
        if (phrases.Choices.Count > 0)
            LectureEars.Here.Prepare(phrases);
        _clip = _microphone.Start(seconds: Longest, rate: PhraseListener.Rate);
        _steps = Observable.Interval(TimeSpan.FromSeconds(Step)).Subscribe(_ => Listen());
    }

    public void Dispose()
    {
        _isDisposed = true;
        End();
    }

    private void Listen()
    {
        var sound = _clip.Samples.AsSpan(_heard, _microphone.Position - _heard);
        _heard = _microphone.Position;
        var power = 0f;
        foreach (var sample in sound)
            power += sample * sample;
        var volume = (int)Math.Min(Loudest, MathF.Sqrt(power / Math.Max(1, sound.Length)) * Loudest * 4);
        _time += Step;
        _deaf = sound.IsEmpty ? _deaf + Step : 0;
        (_spoken, _silent) = volume > Threshold ? (_spoken + Step, 0) : (_spoken, _silent + Step);
        if (_time >= Longest || (_spoken > 0 && _silent >= Pause))
            Understand(volume).Forget();
        else if (_deaf >= Patience)
        {
            End();
            _tell(RecordStatusType.Error, 0, "");
        }
        else
            _tell(RecordStatusType.Recording, volume, "");
    }

    private async Task Understand(int volume)
    {
        End();
        var (status, phrase) = (RecordStatusType.Complete, "");
        try
        {
            if (_spoken > 0 && _phrases.Choices.Count > 0)
                phrase = await LectureEars.Here.Choose(_clip.Samples[.._heard], _phrases) ?? "";
        }
        catch (Exception error)
        {
            // The child would wait for ever.
            Game.Current.Log.Exception(error, "[Listener] Understand");
            status = RecordStatusType.Error;
        }
        // Somebody else may be listening by now.
        if (!_isDisposed)
            _tell(status, volume, phrase);
    }

    private void End()
    {
        _steps.Dispose();
        _microphone.Dispose();
    }
}
