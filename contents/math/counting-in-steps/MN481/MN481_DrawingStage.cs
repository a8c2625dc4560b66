namespace Tovana.Contents.Math.MN481;

/// <summary>The dots stand round somebody who comes alive when all are joined.</summary>
public abstract class MN481_DrawingStage : MN481_BaseStage
{
    protected const float AppearSeconds = 0.8f;
    private const float QuietMusic = 0.1f;

    /// <summary>Where the onlooker stands when the drawing is finished.</summary>
    private static readonly Vector2 s_aside = new(-620, -470);

    /// <summary>What is being drawn.</summary>
    public SkeletonRenderer drawing = null!;

    public ParticleSystem fx_stageClear = null!;

    /// <summary>The key of the tune at the end.</summary>
    protected abstract string Tune { get; }

    /// <summary>Whether the music steps back behind the tune.</summary>
    protected virtual bool IsQuietWhileTuneRings => false;

    protected override void OnCreate() => drawing.Node.IsSwitchedOn = false;

    protected override async Task Open()
    {
        await Pause(character.Call(Cry.Hello));
        await base.Open();
    }

    protected override async Task Finish()
    {
        await Appear();
        character.Call(Cry.Joy);
        drawing.State.Set(0, "dance", loop: true);
        character.State.Set(0, "dance", loop: true);
        fx_stageClear.PlayOnce();
        var music = SoundManager.Instance.LocalVolumeBGM;
        if (IsQuietWhileTuneRings)
            SoundManager.Instance.SetLocalVolumeBGM(QuietMusic);
        await Task.WhenAll(Say(Tune), Pause(1));
        SoundManager.Instance.SetLocalVolumeBGM(music);
    }

    /// <summary>The dots vanish, and whatever they showed is there.</summary>
    protected Task Appear()
    {
        dotController.CompleteSequence(AppearSeconds);
        MakeRoom();
        drawing.Node.IsSwitchedOn = true;
        drawing.Color = Color.White.WithAlpha(0);
        drawing.FadeTo(1, AppearSeconds);
        return Say(lines.Finale);
    }

    /// <summary>The onlooker stands where the drawing appears.</summary>
    protected virtual void MakeRoom()
    {
        character.State.PlayOnce("jump");
        character.Node.JumpTo(s_aside, 160, 0.7f);
        character.Node.ScaleTo(1.5f, 0.7f);
    }
}
