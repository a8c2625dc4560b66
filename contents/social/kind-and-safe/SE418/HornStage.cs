namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>He honks until somebody hears him, and his dad comes.</summary>
public sealed class HornStage : PasserByStage
{
    private const int Honks = 3;
    private const float HonkSeconds = 0.9f, LookSeconds = 0.6f;

    /// <summary>The wheel with the horn, and the picture of the end.</summary>
    public Node wheel = null!;
    public List<Node> resultObjList = [];

    /// <summary>What the woman outside looks at until she hears him.</summary>
    public Node distraction = null!;

    public HornStage() => moodAfter = Mood.Glad;

    protected override void Init()
    {
        base.Init();
        otherChaSpine.LookAt(distraction);
        resultObjList.ForEach(static picture => picture.IsSwitchedOn = false);
    }

    protected override async Task Act()
    {
        for (var i = 0; i < Honks; i++)
        {
            SoundLoader.PlaySfxFromKey(SE418_SoundKey.horn);
            wheel.Pulse();
            await Pause(HonkSeconds);
        }
        otherChaSpine.LookAt(friend.Node);
        // She doesn't leave him alone again, not even to look for his dad.
        otherChaSpine.State.Set(0, "shout", loop: true);
        await Say(SE418_SoundKey.narr_19);
        resultObjList.ForEach(static picture => picture.PopUp());
        friend.Node.IsSwitchedOn = false;
        await Pause(LookSeconds);
        await Say(SE418_SoundKey.narr_20);
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.happy);
    }

    // The story is over, and the fanfare is heard alone.
    protected override Task GoOn()
    {
        SoundLoader.StopBGM();
        return base.GoOn();
    }
}
