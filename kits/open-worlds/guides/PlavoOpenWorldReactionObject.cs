namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Lets a figure of the landscape do something when it is tapped.</summary>
public class PlavoOpenWorldReactionObject : Component
{
    /// <summary>What is heard, if anything.</summary>
    public string reactionSoundKey = "";

    public string idleAniKey = "idle", reactionAniKey = "touch";

    /// <summary>Whether it answers to taps, too, and not only when the lecture says so.</summary>
    public bool answersTaps = true;

    public bool PlayingReaction { get; protected set; }

    protected SkeletonRenderer? Figure => Node.FindAll<SkeletonRenderer>().FirstOrDefault();

    public virtual void PlayReaction()
    {
        if (reactionSoundKey.Length > 0)
            SoundLoader.PlayFromKey(reactionSoundKey);
        if (Figure is not { } figure)
            return;
        PlayingReaction = true;
        figure.State.PlayOnce(reactionAniKey, idleAniKey).End += _ => PlayingReaction = false;
    }

    protected override void OnStart()
    {
        if (!answersTaps || Node.Get<PlavoPlacementObject>() is not { } thing)
            return;
        thing.Tapped += _ =>
        {
            Interact.Above(Node)?.ClickInteraction();
            if (!PlayingReaction)
                PlayReaction();
        };
    }
}
