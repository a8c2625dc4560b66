namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>He honks until somebody hears him, and his dad comes.</summary>
public sealed class HornStage : PasserByStage
{
    private const int Honks = 3;
    private const float HonkSeconds = 0.9f, Away = 1300, LookSeconds = 0.6f;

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
        otherChaSpine.State.PlayOnce("surprise");
        await Say(SE418_SoundKey.narr_19);
        await otherChaSpine.Go(otherChaSpine.Node.Position with { X = Away }, Gait.Run, Visit);
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.happy);
        resultObjList.ForEach(static picture => picture.PopUp());
        friend.Node.IsSwitchedOn = false;
        await Pause(LookSeconds);
        await Say(SE418_SoundKey.narr_20);
    }
}
