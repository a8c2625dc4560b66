namespace Tovana.Common.Script.Manager.Sound;

/// <summary>One of the three channels: a source, how loud the app lets it be, and how loud the scene wants it.</summary>
internal sealed class SoundChannel : IDisposable
{
    public SoundChannel(SoundSource source, float localVolume)
    {
        (Source, Standard) = (source, localVolume);
        Local = new ObservableValue<float>(localVolume);
        Master.Merge(Local).Subscribe(_ => source.Volume = Volume).AddTo(source);
    }

    public SoundSource Source { get; }

    /// <summary>The local volume at the start of a scene.</summary>
    public float Standard { get; }

    public ObservableValue<float> Master { get; } = new(1);
    public ObservableValue<float> Local { get; }
    public float Volume => Master.Value * Local.Value;

    /// <summary>Ends the sound, and what the scene wanted.</summary>
    public void Terminate()
    {
        Source.Stop();
        Local.Value = Standard;
        // The source may have been faded away from it meanwhile.
        Source.Volume = Volume;
    }

    public void Dispose()
    {
        Master.Dispose();
        Local.Dispose();
    }
}
