namespace Tovana.Contents.Logic.LD403;

/// <summary>A friend looks for a toy like the one in the bubble. Its shape counts, not its colour.</summary>
public sealed class LD403_Stage : RequestStage
{
    protected override RequestSounds Sounds { get; } =
        new(LD403_SoundKey.balloon, LD403_SoundKey.example, LD403_SoundKey.bad, LD403_SoundKey.headShake, LD403_SoundKey.good);
}
