using Tovana.Contents.Social.SE614.Scripts.Animation;

namespace Tovana.Contents.Social.SE426.Scripts;

/// <summary>Somebody needs something, or only somebody who is there, and gets a hug with it.</summary>
public sealed class SE426_Gift : SE614_Ani
{
    private const float PlasterHeight = 42;

    private static readonly Vector2 s_knee = new(34, 44);

    /// <summary>What the friend gives, if anything, and how high it is in a hand.</summary>
    public Picture? gift;
    public float height;

    /// <summary>Whether it has fallen, and sits on the ground.</summary>
    public bool isHurt;

    /// <summary>The keys of what the sad one says first, and of the narrator's last line.</summary>
    public string complaint = "", ending = "";

    public override async Task BeforeRecord(CancellationToken visit)
    {
        sad.Feel(Mood.Sad);
        await SoundLoader.Say(complaint, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        if (isHurt)
            await friend.HelpUp(sad, visit);
        if (gift is not null)
            await friend.Give(sad, gift, height, visit);
        if (isHurt)
        {
            sad.Hold(null);
            sad.Node.Picture(gift!, s_knee, PlasterHeight, sad.SortingOrder + 1).Node.PopUp();
        }
        foreach (var one in new[] { sad, friend })
            one.Feel(Mood.Glad);
        await friend.Hug(sad, visit);
        await SoundLoader.Say(ending, visit);
    }

    protected override void OnCreate()
    {
        if (isHurt)
            sad.State.Set(0, "sit", loop: true);
        friend.Hold(gift, height);
    }
}
