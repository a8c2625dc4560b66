using Tovana.Contents.Exp.E1061.Scripts;
using Tovana.Modules.Common.BrovanBase;

namespace Tovana.Contents.Exp.E1061;

/// <summary>At the end of the way somebody is near, and the child sees through the telescope who needs help.</summary>
public abstract class E1061_ShipSearch : E1061_ShipMove
{
    private const float OpenSeconds = 0.7f;

    /// <summary>Keys of what is said: where to look, and who is there.</summary>
    protected string spotted = "", seen = "";

    public FilmButton telescopeButton = null!;

    /// <summary>What is seen through the telescope.</summary>
    public Node view = null!;

    protected override async Task LookAround()
    {
        await Say(spotted);
        await telescopeButton.Press(Visit);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0162_02_maptile_02);
        view.IsSwitchedOn = true;
        view.PopUp(OpenSeconds);
        await Say(seen);
        await Pause(1);
    }
}
