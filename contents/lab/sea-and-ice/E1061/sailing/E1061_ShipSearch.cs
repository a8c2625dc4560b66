namespace Tovana.Contents.Exp.E1061;

/// <summary>At the end of the way somebody is near, and the child sees through the telescope who needs help.</summary>
public abstract class E1061_ShipSearch : E1061_ShipMove
{
    private const float OpenSeconds = 0.7f, CheerSeconds = 1.2f, LeaveSeconds = 2;

    private static readonly Vector2 s_away = new(1500, 0);

    /// <summary>Keys of what is said: farewell to who was helped last, where to look, and who is there.</summary>
    protected string goodbye = "", spotted = "", seen = "";

    /// <summary>Who was helped last, and is beside the ship; null on the first way.</summary>
    public SkeletonRenderer? helped;

    public FilmButton telescopeButton = null!;

    /// <summary>What is seen through the telescope.</summary>
    public Node view = null!;

    /// <summary>The friends are glad, and wave while the animal goes ahead.</summary>
    protected override async Task SayGoodbye()
    {
        if (helped is null)
            return;
        Cheer("correct");
        Node.Effect(Particles.Clear).PlayOnce(helped.Node.Position);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
        await Pause(CheerSeconds);
        Cheer("greeting");
        SoundLoader.PlayFromKey(goodbye);
        await helped.Node.MoveBy(s_away, LeaveSeconds).Ease(Ease.InQuad).Finished(Visit);
        helped.Node.IsSwitchedOn = false;
    }

    private void Cheer(string act)
    {
        foreach (var friend in Crew)
            friend.State.PlayOnce(act, then: "sit");
    }

    /// <summary>Dozo is the first to see that somebody is there.</summary>
    protected override async Task LookAround()
    {
        Crew[0].State.PlayOnce("surprise", then: "sit");
        await telescopeButton.Press(spotted, Visit);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0162_02_maptile_02);
        view.IsSwitchedOn = true;
        view.PopUp(OpenSeconds);
        await Say(seen);
        await Pause(1);
    }
}
