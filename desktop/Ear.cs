using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Listens with the microphones of this computer.</summary>
internal sealed unsafe class Ear(Log log) : ISoundInput, IDisposable
{
    private SDL_AudioStream* _stream;
    private bool _isListening;

    public IReadOnlyList<string> Devices
    {
        get
        {
            var names = new List<string>();
            using var devices = SDL_GetAudioRecordingDevices();
            for (var i = 0; i < (devices?.Count ?? 0); i++)
                names.Add(SDL_GetAudioDeviceName(devices![i]) ?? "");
            return names;
        }
    }

    public bool Start(string device, int rate)
    {
        Stop();
        // The loudspeaker may begin anew meanwhile.
        _isListening = SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = rate };
        _stream = SDL_OpenAudioDeviceStream(Find(device), &format, null, IntPtr.Zero);
        if (_stream is not null && SDL_ResumeAudioStreamDevice(_stream))
            return true;
        log.Warning($"No microphone: {SDL_GetError()}");
        Stop();
        return false;
    }

    public int Read(Span<float> samples)
    {
        if (_stream is null)
            return 0;
        fixed (float* first = samples)
            return Math.Max(0, SDL_GetAudioStreamData(_stream, (IntPtr)first, samples.Length * sizeof(float))) / sizeof(float);
    }

    public void Stop()
    {
        if (_stream is not null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        if (_isListening)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _isListening = false;
    }

    public void Dispose() => Stop();

    private static SDL_AudioDeviceID Find(string name)
    {
        using var devices = SDL_GetAudioRecordingDevices();
        for (var i = 0; i < (devices?.Count ?? 0); i++)
            if (name.Length > 0 && SDL_GetAudioDeviceName(devices![i]) == name)
                return devices[i];
        return SDL_AUDIO_DEVICE_DEFAULT_RECORDING;
    }
}
