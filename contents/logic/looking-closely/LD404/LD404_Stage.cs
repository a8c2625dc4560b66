namespace Tovana.Contents.Logic.LD404;

/// <summary>Somebody is on the way and has no bag yet. The child finds the one that is shown in the bubble.</summary>
public sealed class LD404_Stage : RequestStage
{
    protected override RequestSounds Sounds { get; } =
        new(LD404_SoundKey.bubble, LD404_SoundKey.example, LD404_SoundKey.fail, LD404_SoundKey.bagMove, LD404_SoundKey.particleBoom);

    protected override float PointSeconds => 0.5f;

    protected override float AskAfter => 0.5f;

    protected override float OfferAfter => 0.5f;

    /// <summary>It points as soon as it has waved.</summary>
    protected override Task Come()
    {
        hero.Rest(Visit).Forget();
        Say(hi).Forget();
        return Pause(hero.State.PlayOnce("greeting").Duration);
    }
}
