using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Plays what the mixer gives. The device asks for samples on its own thread, so a slow frame is never heard.</summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    private const int Channels = 2;

    private readonly Mixer _mixer;
    private GCHandle _self;
    private SDL_AudioStream* _stream;
    private float[] _samples = [];

    private Loudspeaker(Mixer mixer) => _mixer = mixer;

    /// <summary>Opens the standard device; without one the result is null and the game plays on silently.</summary>
    public static Loudspeaker? Open(Mixer mixer, Log log)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
            return Fail(log);
        var speaker = new Loudspeaker(mixer);
        speaker._self = GCHandle.Alloc(speaker);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundClip.StandardRate };
        speaker._stream = SDL_OpenAudioDeviceStream(
            SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Ask, GCHandle.ToIntPtr(speaker._self));
        if (speaker._stream is null || !SDL_ResumeAudioStreamDevice(speaker._stream))
        {
            speaker.Dispose();
            return Fail(log);
        }
        return speaker;
    }

    /// <summary>Holds every sound where it is.</summary>
    public void Pause() => SDL_PauseAudioStreamDevice(_stream);

    public void Resume() => SDL_ResumeAudioStreamDevice(_stream);

    public void Dispose()
    {
        if (_stream is not null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        if (_self.IsAllocated)
            _self.Free();
    }

    private static Loudspeaker? Fail(Log log)
    {
        log.Warning($"No sound: {SDL_GetError()}");
        return null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ask(IntPtr self, SDL_AudioStream* stream, int needed, int total)
    {
        if (needed > 0 && GCHandle.FromIntPtr(self).Target is Loudspeaker speaker)
            speaker.Give(stream, needed / sizeof(float) / Channels * Channels);
    }

    private void Give(SDL_AudioStream* stream, int count)
    {
        if (_samples.Length < count)
            _samples = new float[count];
        var samples = _samples.AsSpan(0, count);
        _mixer.Read(samples);
        fixed (float* first = samples)
            SDL_PutAudioStreamData(stream, (IntPtr)first, count * sizeof(float));
    }
}
