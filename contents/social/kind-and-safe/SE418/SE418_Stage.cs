namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>A boy is locked in a car. He does what the right picture shows, and comes nearer to being found.</summary>
public abstract class SE418_Stage : DeedQuiz, IShowsOnCard
{
    private const float LookSeconds = 1;

    /// <summary>What is heard before the boy speaks.</summary>
    public string cue = "";

    // He is still locked in.
    protected SE418_Stage() => (moodAfter, targetScale) = (Mood.Concerned, 1.2f);

    Node IShowsOnCard.OnCard => Node;

    protected override async Task Tell()
    {
        // Nobody speaks while he yawns or sobs, or before one has seen where he is now.
        await Pause(MathF.Max(SoundLoader.PlaySfxFromKey(cue), LookSeconds));
        await base.Tell();
    }
}
