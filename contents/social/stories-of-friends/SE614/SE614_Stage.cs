using Tovana.Contents.Social.SE614.Scripts.Animation;

namespace Tovana.Contents.Social.SE614.Scripts;

/// <summary>
/// Somebody is sad, and a friend stands by. The child says the words that comfort; the friend says them with the child's voice, and all is well again.
/// </summary>
public sealed class SE614_Stage : StageBase, IShowsOnCard
{
    private const float HideSeconds = 0.5f;

    public SE614_Main main = null!;

    /// <summary>What happens before and after.</summary>
    public SE614_Ani story = null!;
    public VoiceTurn voice = null!;

    /// <summary>Whose mouth says what the child has said.</summary>
    public Speaker friendsVoice;

    /// <summary>The key of what the narrator asks for, and that of the friend's own words, where nothing can hear the child.</summary>
    public string invitation = "", comfort = "";

    public List<ParticleSystem> celebrations = [];

    /// <summary>Nobody shall talk into a recording.</summary>
    public SE614_Stage() => useNoReactionGuide = false;

    Node IShowsOnCard.OnCard => Node;

    protected override async Task Run()
    {
        await story.BeforeRecord(Visit).Between(story.friend, story.sad, Visit);
        await Say(invitation);
        if (await VoiceTurn.IsForbidden())
        {
            main.OfferEnd();
            await Say(VoiceTurn_SoundKey.Unheard);
            return;
        }
        if (await voice.Listen(Index, comfort, Visit) is { } said)
        {
            Hit();
            await voice.PlayBack(said, friendsVoice, Visit);
        }
        else
            await Say(comfort);
        SoundLoader.PlaySfxFromKey(SE614_SoundKey.success02);
        celebrations.ForEach(static stars => stars.Play());
        story.friend.Feel(Mood.Calm);
        await story.AfterRecord(Visit);
        voice.Hide();
        await Pause(HideSeconds);
        CompleteStage();
    }
}
