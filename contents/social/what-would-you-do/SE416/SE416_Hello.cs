namespace Tovana.Contents.Social.SE416.Scripts;

/// <summary>Dodu says hello, or goodbye with pictures of what was said. Nothing is asked.</summary>
public sealed class SE416_Hello : StageBase
{
    private const float BeforePictures = 0.6f, Apart = 0.9f;

    public SkeletonRenderer hero = null!;
    public List<Node> pictures = [];
    public string[] lines = [];

    protected override void OnCreate() => pictures.ForEach(static picture => picture.IsSwitchedOn = false);

    protected override async Task Run()
    {
        var shown = Show();
        foreach (var line in lines)
        {
            // Who tells something first waves when he says goodbye.
            if (line == lines[^1])
                hero.State.PlayOnce("greeting");
            await Say(line);
        }
        await shown;
        CompleteStage();
    }

    private async Task Show()
    {
        foreach (var picture in pictures)
        {
            await Pause(picture == pictures[0] ? BeforePictures : Apart);
            SoundLoader.PlaySfxFromKey(SE416_SoundKey.mo523_01_smalldrop);
            picture.PopUp();
        }
    }
}
