namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>Teeth: they are brushed until the sand has run through. Whoever doesn't brush them can't sleep.</summary>
public sealed class TeethStage : NightStage
{
    private const float BrushHeight = 110, SandHeight = 116, SandSeconds = 2.5f;

    /// <summary>On the shelf, below the clock.</summary>
    private static readonly Vector2 s_sand = new(-228, 208);

    protected override async Task GoWell(int index)
    {
        Brush();
        var running = Node.Picture(Pictures.Get("hourglass not done"), s_sand, SandHeight, order: 12).Node;
        running.PopUp();
        await Pause(SandSeconds);
        running.IsSwitchedOn = false;
        Node.Picture(Pictures.Get("hourglass done"), s_sand, SandHeight, order: 12);
        await Say(SE425_SoundKey.kr_se425_ch_fe_13);
        friend.Hold(null);
        friend.State.Set(0, "smile", loop: true);
    }

    protected override async Task GoWrong()
    {
        await FallNight(SE425_SoundKey.ow);
        friend.Feel(Mood.Sad);
        await Say(SE425_SoundKey.kr_se425_ch_fe_08);
        ParentComes();
        await Say(SE425_SoundKey.kr_se425_ch_fe_09);
        friend.Feel(Mood.Glad);
        Brush();
        await Say(SE425_SoundKey.kr_se425_ch_fe_10);
    }

    private void Brush()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.brush);
        friend.Hold(Pictures.Get("toothbrush"), BrushHeight);
        friend.State.Set(0, "brush", loop: true);
    }
}
