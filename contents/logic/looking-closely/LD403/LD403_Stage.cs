namespace Tovana.Contents.Logic.LD403;

/// <summary>A friend looks for a toy like the one in the bubble. Its shape counts, not its colour.</summary>
public sealed class LD403_Stage : RequestStage
{
    private const float MomentSeconds = 0.5f;

    /// <summary>Before its tummy, where no hand hides the toy's face.</summary>
    private static readonly Vector2 s_arms = new(30, 110);

    protected override RequestSounds Sounds { get; } =
        new(LD403_SoundKey.balloon, LD403_SoundKey.example, LD403_SoundKey.bad, LD403_SoundKey.headShake, "");

    protected override string WishTouched => LD403_SoundKey.OnlyShown;

    protected override bool IsWishSent => true;

    protected override float AskAfter => 0.5f;

    protected override float OfferAfter => 0.5f;

    /// <summary>Both toys can be compared.</summary>
    protected override float WishStays => 1.7f;

    protected override float ReasonAfter => 0.4f;

    protected override Vector3 Goal => hero.Node.ToWorld(new Vector3(s_arms, 0));

    /// <summary>It waves, says hello, and shows what it wants while it still speaks.</summary>
    protected override async Task Come()
    {
        Act("greeting");
        await Pause(MomentSeconds);
        Say(hi).Forget();
        await Pause(MomentSeconds);
    }

    /// <summary>There is no end to its joy.</summary>
    protected override Task Enjoy(Node choice)
    {
        var told = base.Enjoy(choice);
        hero.State.Set(0, "clear", loop: true);
        // The last friend goes to sleep.
        if (!IsLastStage)
            Node.Effect(Particles.Confetti).PlayOnce();
        return told;
    }

    protected override void Take(Picture thing, float height) => hero.Put(Fit.Before, thing, height, s_arms);
}
