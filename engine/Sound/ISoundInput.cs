namespace Tovana.Engine;

/// <summary>What a <see cref="Microphone"/> listens with: a device, or a sound in its place. The app sets it as a service.</summary>
public interface ISoundInput
{
    /// <summary>The names of all devices, the standard one first.</summary>
    IReadOnlyList<string> Devices { get; }

    /// <summary>Begins to listen; false when the device can't. An empty name means the standard one.</summary>
    bool Start(string device, int rate);

    /// <summary>Gives what was heard since the last call, in one channel, as far as there is room; tells how many samples.</summary>
    int Read(Span<float> samples);

    void Stop();
}
