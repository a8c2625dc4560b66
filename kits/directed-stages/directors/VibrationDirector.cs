namespace Tovana.Modules.Common.Trovik;

/// <summary>Shakes something, less and less.</summary>
/// <param name="vibrato">How many times it jerks.</param>
public sealed class VibrationDirector(float duration = 1, float strength = 1, int vibrato = 10) : Director
{
    private const float Reach = 40;

    public override Task DirectAsync(Node thing, CancellationToken token = default) =>
        Show(thing.ShakePlace(new(Reach * strength), duration, vibrato), thing, token);
}
