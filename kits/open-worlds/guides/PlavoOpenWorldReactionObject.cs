namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Lets a figure of the landscape do something when it is tapped.</summary>
public class PlavoOpenWorldReactionObject : Component
{
    /// <summary>What is heard, if anything.</summary>
    public string reactionSoundKey = "";

    public string idleAniKey = "idle", reactionAniKey = "touch";

    /// <summary>Whether it answers to taps, too, and not only when the lecture says so.</summary>
    public bool answersTaps = true;

    /// <summary>Whether it shows what it can while the child looks around at first.</summary>
    public bool openingAction;

    /// <summary>Who joins in when the child taps it.</summary>
    public PlavoOpenWorldReactionObject[] ties = [];

    public bool PlayingReaction { get; protected set; }

    protected SkeletonRenderer? Figure => Node.FindAll<SkeletonRenderer>().FirstOrDefault();

    public virtual void PlayReaction()
    {
        // Whoever still speaks doesn't begin again.
        if (reactionSoundKey.Length > 0 && !SoundLoader.IsSaying(reactionSoundKey))
            SoundLoader.PlayFromKey(reactionSoundKey);
        if (Figure is not { } figure)
            return;
        PlayingReaction = true;
        figure.State.PlayOnce(reactionAniKey, idleAniKey).End += _ => PlayingReaction = false;
    }

    internal void Perform(bool isOn) => Figure?.State.Set(0, isOn ? reactionAniKey : idleAniKey, loop: true);

    protected override void OnStart()
    {
        if (!answersTaps || Node.Get<PlavoPlacementObject>() is not { } thing)
            return;
        thing.Tapped += _ =>
        {
            Interact.Above(Node)?.ClickInteraction();
            foreach (var own in ties.Prepend(this).Where(static own => !own.PlayingReaction))
                own.PlayReaction();
        };
    }
}
