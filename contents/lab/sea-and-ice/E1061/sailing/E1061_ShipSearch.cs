namespace Tovana.Contents.Exp.E1061;

/// <summary>The child sails a part of the way. At its end somebody is near, and the child sees through the telescope who needs help.</summary>
public abstract class E1061_ShipSearch : E1061_ShipMove
{
    private const float HalfWay = 0.45f, OpenSeconds = 0.7f;

    /// <summary>Keys of what is said: the task, something on the way, where to look, and who is there.</summary>
    protected string task = "", onTheWay = "", spotted = "", seen = "";

    public FilmButton telescopeButton = null!;

    /// <summary>What is seen through the telescope.</summary>
    public Node view = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM011);
        drive.Meet(goal * HalfWay, float.MaxValue, () => SoundLoader.PlayFromKeyIfNonePlaying(onTheWay));
        await SayGoodbye();
        ShowPedals(true);
        await SetOff(task);
    }

    protected override async Task Arrive()
    {
        Hit();
        await LookAround();
        CompleteStage();
    }

    /// <summary>Dozo is the first to see that somebody is there.</summary>
    private async Task LookAround()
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
