namespace Tovana.Contents.Logic.LD415;

/// <summary>A boy has taken a photo of one of his dolls. The child finds out which one it was.</summary>
public sealed class LD415_Stage : RequestStage
{
    private const float CameraHeight = 110, FlashSeconds = 0.3f;

    private static readonly Picture s_camera = Pictures.Get("camera with flash");

    /// <summary>What covers the screen for a moment when the photo is taken.</summary>
    public Node flash = null!;

    protected override RequestSounds Sounds { get; } =
        new(LD415_SoundKey.bubble, LD415_SoundKey.example, LD415_SoundKey.touchBad, LD415_SoundKey.touchGood1, LD415_SoundKey.heroGood);

    protected override Vector3 Goal => answers[0].Position;

    protected override void OnCreate()
    {
        base.OnCreate();
        flash.IsSwitchedOn = false;
        hero.Hold(s_camera, CameraHeight);
    }

    protected override async Task Come()
    {
        Act("point");
        await Say(hi);
        SoundLoader.PlaySfxFromKey(LD415_SoundKey.cameraFlash);
        flash.IsSwitchedOn = true;
        flash.ExFadeActive(false, FlashSeconds);
        await Pause(FlashSeconds);
    }

    /// <summary>The doll stays where it is, beside its photo.</summary>
    protected override Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Flight);
        HideOthers(choice);
        choice.Pulse();
        bubble.Pulse();
        return Task.CompletedTask;
    }
}
