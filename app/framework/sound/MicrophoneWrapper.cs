namespace Tovana.Common.Script.WebGL;

/// <summary>The microphones of this device, one of which listens at a time.</summary>
public static class MicrophoneWrapper
{
    private const int LowestRate = 8000, HighestRate = 48000;

    /// <summary>The names of the microphones, the standard one first.</summary>
    public static IReadOnlyList<string> devices => Microphone.Devices;

    private static Microphone Device => Game.Current.Services.Get<Microphone>();

    /// <summary>Records into a clip that fills meanwhile. An empty name means the standard microphone.</summary>
    public static SoundClip Start(string deviceName, bool loop, int lengthSec, int frequency) => Device.Start(deviceName, loop, lengthSec, frequency);

    public static void End(string deviceName) => Device.Stop();

    public static bool IsRecording(string deviceName) => Device.IsRecording;

    /// <summary>Whether the microphone could be opened; else it hears nothing but silence.</summary>
    public static bool Hears(string deviceName) => Device.Hears;

    /// <summary>How much of the clip is filled, in samples.</summary>
    public static int GetPosition(string deviceName) => Device.Position;

    public static void GetDeviceCaps(string deviceName, out int minFreq, out int maxFreq) => (minFreq, maxFreq) = (LowestRate, HighestRate);
}
