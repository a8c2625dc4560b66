namespace Tovana.Modules.Common.Wendo;

/// <summary>Bars that dance to a sound, the low tones at the first of them.</summary>
public sealed class DrissoAudioVisualizer : Component
{
    private const int Tones = 64;

    /// <summary>Without one the bars rest.</summary>
    public SoundSource? audioSource;

    /// <summary>Each is as high at the loudest as the scene has made it.</summary>
    public Node[] targets = [];

    public float power = 20, updateSpeed = 5;

    private readonly float[] _spectrum = new float[Tones];
    private float[] _maxHeights = [];

    protected override void OnCreate() => _maxHeights = Array.ConvertAll(targets, static bar => bar.LocalScale.Y);

    protected override void OnUpdate()
    {
        audioSource?.GetSpectrum(_spectrum);
        var share = Math.Clamp(updateSpeed * Game.Clock.Step, 0, 1);
        foreach (var (index, bar) in targets.Index())
        {
            var height = float.Lerp(bar.LocalScale.Y, _spectrum[index] * power * _maxHeights[index], share);
            bar.ExSetLocalScaleY(Math.Clamp(height, 0, _maxHeights[index]));
        }
    }
}
